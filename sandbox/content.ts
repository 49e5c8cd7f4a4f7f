import type { ServerResponse } from 'node:http';

const tints = ['#e7e3fb', '#dff1ee', '#fdeede', '#e2ecfb', '#fbe3ea'];
const inks = ['#5b4bc4', '#1f7a6d', '#b96516', '#2d62ad', '#b23a5e'];

/** A picture of the content store: a calm drawing in colours that its name picks. */
const draw = (name: string) => {
  const number = [...name].reduce((sum, letter) => (sum * 31 + letter.codePointAt(0)!) % 9973, 7);
  const [tint, ink] = [tints[number % tints.length], inks[number % inks.length]];
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 120">
    <rect width="120" height="120" rx="28" fill="${tint}"/>
    <path d="M28 62 60 34l32 28v28a6 6 0 0 1-6 6H34a6 6 0 0 1-6-6z" fill="${ink}"/>
    <path d="M50 96V74a10 10 0 0 1 20 0v22z" fill="${tint}"/>
  </svg>`;
};

/** Answers an address below `/content`, where the pictures stand that the back end's records name. */
export const content = (response: ServerResponse, name: string) => {
  if (!/^[\w.-]+$/.test(name)) return response.writeHead(404).end();
  return response
    .writeHead(200, { 'content-type': 'image/svg+xml', 'access-control-allow-origin': '*' })
    .end(draw(name));
};
