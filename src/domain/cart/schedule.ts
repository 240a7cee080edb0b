import dayjs from 'dayjs';
import type {CartDetail} from './records';
import type {CartScheduleRequest} from './requests';

export type Schedule = {type: 'now'} | {type: 'schedule'; time: string};

export const scheduleOf = ({schedule_type, scheduled_date_time}: Partial<CartDetail>): Schedule =>
  schedule_type === 'schedule' ? {type: 'schedule', time: scheduled_date_time ?? ''} : {type: 'now'};

export const scheduleRequest = (schedule: Schedule): CartScheduleRequest => ({
  task_type: schedule.type,
  schedule_dt: schedule.type === 'now' ? null : dayjs(schedule.time).toISOString(),
});
