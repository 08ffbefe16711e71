import {device} from '@/platform/device';
import {getDateCompensated} from './getDateCompensated';

it.each([
  {zone: 'America/Bogota', clock: '2023-05-01T00:00:00.000Z', moment: '2023-05-01T05:00:00.000Z'},
  {zone: 'America/Bogota', clock: '2023-05-01T05:00:00.000Z', moment: '2023-05-01T10:00:00.000Z'},
  {zone: 'America/Bogota', clock: '2023-05-31T23:59:59.999Z', moment: '2023-06-01T04:59:59.999Z'},
  {zone: 'Europe/Madrid', clock: '2023-05-31T23:59:59.999Z', moment: '2023-05-31T21:59:59.999Z'},
  {zone: 'Asia/Kolkata', clock: '2023-05-01T00:00:00.000Z', moment: '2023-04-30T18:30:00.000Z'},
])('finds when a clock in $zone shows $clock', ({zone, clock, moment}) => {
  jest.spyOn(device, 'timeZone').mockReturnValue(zone);
  expect(getDateCompensated(clock)).toBe(moment);
});
