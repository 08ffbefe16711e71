const letters: Record<string, string | undefined> = {
  '€': 'E',
  '£': 'L',
  '¥': 'Y',
  '₽': 'R',
  '₿': 'B',
  '₹': 'I',
  '₺': 'T',
  '₩': 'W',
  '₫': 'D',
  '₭': 'K',
  '₮': 'M',
  '₯': 'G',
  '₰': 'D',
  '₱': 'P',
  '₲': 'G',
  '₪': 'S',
  '₳': 'A',
  '₴': 'U',
  '₵': 'C',
  '₶': 'L',
  '₷': 'S',
  '₸': 'K',
  '₾': 'G',
};

/** Puts a letter in place of each currency sign that receipt printers lack. */
export const convertCurrencySymbol = (text: string) => text.replace(/[£¥₠-₿]/g, (sign) => letters[sign] ?? sign);
