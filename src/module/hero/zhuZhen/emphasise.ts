import { getLang } from '../../../core/screen';
import { font } from '../../../core/text';

/** The words that a question about helpers turns on. */
export const emphasise = (text: string) => font(getLang(text), '#48765f');
