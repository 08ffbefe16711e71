import {device} from '../device';
import {links} from '../links';
import {outsideApps} from '.';

it.each([
  {isApple: true, link: 'sms:+573001234567&body=%C2%BFPan%20%26%20caf%C3%A9%3F'},
  {isApple: false, link: 'sms:+573001234567?body=%C2%BFPan%20%26%20caf%C3%A9%3F'},
])('writes a message with $link', async ({isApple, link}) => {
  jest.replaceProperty(device, 'isApple', isApple);
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  await outsideApps.composeSms({phone: '+573001234567', message: '¿Pan & café?'});
  expect(open).toHaveBeenCalledWith(link);
});
