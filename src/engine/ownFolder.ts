/**
 * Where the client's own files lie, whose paths begin with "client/". Each build keeps them in a folder of its own: who
 * has the page open when the next one comes needs those that his client was made with.
 */
export const ownFolder = 'client/';
