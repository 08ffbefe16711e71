/** Takes every file and keeps none, for tests that only ask what was written where. */
export const files = {
  downloadsFolder: '/downloads',
  exists: async () => true,
  download: jest.fn(async () => {}),
  remove: async () => {},
  open: jest.fn(async () => {}),
};
