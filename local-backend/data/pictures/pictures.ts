import {createCanvas, loadImage} from '@napi-rs/canvas';
import {fold} from '@/modules/core/utils/fold';
import * as shape from './shapes';

const SIZE = 240;

/** The grounds on which things of one kind stand. */
const CREAM = '#FFF3D0';
const SKY = '#DCEBFB';
const MINT = '#D7F4E8';
const PEACH = '#FEE7CD';
const LILAC = '#EFE0F7';

const drawings: Record<string, [ground: string, drawing: string]> = {
  'Arroz 500 g': [CREAM, shape.bag('#0F6FDE', '#FFFFFF', '#E9DFC8')],
  'Lentejas 500 g': [CREAM, shape.bag('#B5651D', '#FFF3D0', '#8A5A2B')],
  'Frijol rojo 500 g': [CREAM, shape.bag('#A83232', '#FFE9E0', '#7A1F1F')],
  'Azúcar 1 kg': [CREAM, shape.bag('#F7F9FB', '#CDE5FE', '#FFFFFF')],
  'Sal 1 kg': [CREAM, shape.bag('#5B9BD5', '#FFFFFF', '#D5DCE3')],
  'Aceite 1 L': [CREAM, shape.bottle('#F4B942', '#D13C3C', '#109259')],
  'Pasta spaghetti 250 g': [CREAM, shape.bag('#F0A830', '#FFF3D0', '#D9964F')],
  'Atún en lata': [CREAM, shape.tin('#0F6FDE', '#FFFFFF')],
  'Café molido 250 g': [CREAM, shape.bag('#5A3A22', '#F6E3C5', '#6B4423')],
  'Panela 500 g': [CREAM, shape.box('#B8763A', '#D9964F')],
  'Harina de maíz 1 kg': [CREAM, shape.bag('#FED74D', '#FFFFFF', '#F0A830')],
  'Chocolate de mesa 250 g': [CREAM, shape.box('#7A4528', '#FED74D')],
  'Leche 1 L': [SKY, shape.carton('#0F6FDE', '#FFFFFF')],
  'Queso campesino 250 g': [SKY, shape.cheese()],
  'Yogur 200 ml': [SKY, shape.pot('#F2A0B9', '#D13C3C')],
  'Mantequilla 125 g': [SKY, shape.box('#FFE68A', '#109259')],
  'Huevo AA': [SKY, shape.eggs()],
  'Kumis 1 L': [SKY, shape.carton('#109259', '#FFFFFF')],
  'Agua 600 ml': [MINT, shape.bottle('#A9D3F5', '#0F6FDE', '#FFFFFF')],
  'Gaseosa 1,5 L': [MINT, shape.bottle('#4A2A1A', '#D13C3C', '#D13C3C')],
  'Jugo de mango 300 ml': [MINT, shape.bottle('#F7A826', '#109259', '#FFE9A3')],
  'Cerveza lata 330 ml': [MINT, shape.can('#E5A50A', '#FFFFFF')],
  'Té helado 400 ml': [MINT, shape.bottle('#C8742C', '#FED74D', '#FFF3D0')],
  'Jugo en caja': [MINT, shape.juice('#7B3FA0', '#F7A826')],
  'Pan tajado': [PEACH, shape.loaf(true)],
  'Pan aliñado': [PEACH, shape.bun('#DFA05A', '#B87333')],
  'Ponqué porción': [PEACH, shape.slice('#E8B878', '#FFF7E8')],
  Almojábana: [PEACH, shape.ring()],
  'Banano lb': [MINT, shape.bananas()],
  'Tomate lb': [MINT, shape.fruit('#D93A2B')],
  'Cebolla lb': [MINT, shape.onion()],
  'Papa lb': [MINT, shape.potatoes()],
  'Limón lb': [MINT, shape.fruit('#9CCB3B')],
  Aguacate: [MINT, shape.avocado()],
  'Jabón de baño': [LILAC, shape.soap('#8FD0C0')],
  'Detergente 500 g': [LILAC, shape.bag('#1F5FBF', '#FED74D', '#FFFFFF')],
  'Papel higiénico 4 rollos': [LILAC, shape.rolls()],
  'Crema dental 75 ml': [LILAC, shape.tube('#D13C3C', '#0F6FDE')],
  'Champú sobre': [LILAC, shape.bag('#7B3FA0', '#EAD7F4', '#FFFFFF')],
  'Límpido 1 L': [LILAC, shape.bottle('#FFFFFF', '#0F6FDE', '#A9D3F5')],
  'Galletas de vainilla': [PEACH, shape.cookies()],
  'Papas fritas 45 g': [PEACH, shape.bag('#E5A50A', '#D13C3C', '#FFE68A')],
  Bombón: [PEACH, shape.lollipop()],
  Chocolatina: [PEACH, shape.chocolate()],
  Medias: [SKY, shape.socks()],

  Tinto: [PEACH, shape.mug('#3B2416')],
  'Café con leche': [PEACH, shape.mug('#B98A5E')],
  Capuchino: [PEACH, shape.mug('#A06F42', '#FFF3E0')],
  'Chocolate con queso': [PEACH, shape.mug('#6B3A1E', '#FED74D')],
  'Huevos pericos': [CREAM, shape.plate([54, 62, 44, 34, '#FED74D'], [50, 58, 8, 6, '#D93A2B'], [64, 68, 8, 6, '#109259'], [80, 52, 20, 20, '#E8C48A'])],
  Calentado: [CREAM, shape.plate([48, 58, 36, 30, '#A0522D'], [74, 68, 30, 26, '#FFFDF5'], [62, 44, 24, 18, '#FFFFFF'], [62, 44, 10, 9, '#F7A826'])],
  'Arepa con queso': [CREAM, shape.plate([60, 62, 54, 52, '#F2CE7E'], [60, 62, 34, 30, '#FFF7DC'])],
  'Menú del día': [MINT, shape.plate([46, 54, 32, 26, '#FFFDF5'], [74, 56, 28, 24, '#A0522D'], [60, 78, 40, 18, '#109259'], [68, 78, 12, 10, '#D93A2B'])],
  Ajiaco: [MINT, shape.plate([60, 62, 62, 60, '#E9C75A'], [48, 56, 16, 12, '#FFF3B0'], [70, 68, 20, 14, '#F4E3A1'], [60, 74, 8, 5, '#109259'], [72, 50, 14, 12, '#FFFFFF'])],
  'Bandeja paisa': [MINT, shape.plate([44, 52, 28, 24, '#7A1F1F'], [70, 46, 26, 20, '#FFFDF5'], [78, 68, 22, 26, '#9CCB3B'], [54, 76, 34, 16, '#8A5A2B'], [70, 46, 9, 9, '#F7A826'])],
  'Torta de zanahoria': [LILAC, shape.slice('#C8742C', '#FFF7E8')],
  'Brownie con helado': [LILAC, shape.slice('#4A2A1A', '#FFF3E0')],
  'Jugo natural': [MINT, shape.glass('#F2809B', '#F7A826')],

  'Tienda Sol': ['#FED74D', shape.sun()],
  'Café Luna': ['#1A2732', shape.moon()],
  'Ana Ruiz': [MINT, shape.person('#E3A97F', '#3B2416', '#109259', true)],
  'Luis Paz': [SKY, shape.person('#C98B62', '#1A1210', '#0F6FDE', false)],
};

const toFileName = (name: string) => `${fold(name).replace(/[^a-z0-9]+/g, '-')}.png`;
const byFileName = new Map(Object.entries(drawings).map(([name, drawing]) => [toFileName(name), drawing]));

/** Where the picture of somebody or something in the demo business is, or nothing. */
export const findPicture = (name: string) => (name in drawings ? `/pictures/${toFileName(name)}` : undefined);

export async function drawPicture(fileName: string) {
  const found = byFileName.get(fileName);
  if (!found) return undefined;
  const [ground, drawing] = found;
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}" viewBox="0 0 120 120"><rect width="120" height="120" fill="${ground}"/>${drawing}</svg>`;
  const canvas = createCanvas(SIZE, SIZE);
  canvas.getContext('2d').drawImage(await loadImage(Buffer.from(picture)), 0, 0);
  return canvas.encode('png');
}
