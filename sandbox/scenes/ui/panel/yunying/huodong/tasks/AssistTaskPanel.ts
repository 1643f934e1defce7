import { eventPage, taskCards, timeLine } from '../../../../../days';

export const scene = eventPage('助阵任务', 'ui/cn/huodong/assistTask/bg1.jpg', timeLine(), ...taskCards(300));
