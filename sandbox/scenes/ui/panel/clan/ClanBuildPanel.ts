/*
 * Fills the shared flag dialog with the terms for joining a new clan.
 */
import { flagDialog, lineInput } from '../../../clans';
import { closeHint, ink, label, tickBox, view } from '../../../frames';
import { upTo } from '../../../hints';

/**
 * The level field takes up to five characters: digits, a dot or a minus, the escaped hyphen
 * standing for itself and not a range.
 */
export const scene = view(
  closeHint(),
  flagDialog(
    '开宗立派',
    780,
    '创建',
    label('加入等级', { x: 56, y: 456, color: ink.title }),
    lineInput('inputLv', 120, { x: 170, y: 440 }, { restrict: '0-9.\\-', maxChars: 5 }),
    label('加入门派', { x: 56, y: 526, color: ink.title }),
    tickBox('ckbFree', '无需申请', { x: 170, y: 520 }),
    tickBox('ckbAsk', '需要申请', { x: 370, y: 520 }),
    upTo('需要仙班等级15', label('', { var: 'txtVip', x: 330, y: 456, width: 240, color: '#9b4e41' })),
  ),
);
