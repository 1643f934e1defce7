// Red dots, tabs and switches arrive as numbers whose bits, 0 to 30, count one by one.

export function getBit(value: number, bit: number) {
  return value & (1 << bit);
}

export function getBitBool(value: number, bit: number) {
  return getBit(value, bit) !== 0;
}

export function setBit(value: number, bit: number) {
  return value | (1 << bit);
}

export function unSetBit(value: number, bit: number) {
  return value & ~(1 << bit);
}
