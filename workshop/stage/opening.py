"""What flies and shines when a loot box is opened. The lights are white; the game gives them the rarity's colour."""
from compose import save
from landscape import *
from treasure import coin, gem

WHITE = '#FFFFFF'


def save_centred(name, half_width, half_height, body, colours=''):
    save(f'loot/{name}', (-half_width, -half_height, 2 * half_width, 2 * half_height), body, colours)


@drawn
def lootLights():
    fading = radial('fading', 0, 0, 100, (0, WHITE, 1), (0.45, WHITE, 0.6), (1, WHITE, 0))
    wheel = ''
    for i in range(14):
        middle, half = 2 * math.pi * i / 14, 0.13 if i % 2 else 0.07
        wheel += polygon([(0, 0)] + [(104 * math.cos(middle + turn), 104 * math.sin(middle + turn)) for turn in (-half, half)])
    save_centred('rays', 100, 100, fill(wheel, 'url(#fading)'), fading)
    wave = radial('wave', 0, 0, 100, (0.5, WHITE, 0), (0.88, WHITE, 0.5), (0.94, WHITE, 1), (1, WHITE, 0))
    save_centred('ring', 100, 100, ellipse(0, 0, 100, 100, 'url(#wave)'), wave)
    halo = radial('halo', 0, 0, 100, (0, WHITE, 0.7), (1, WHITE, 0))
    save_centred('twinkle', 100, 100, ellipse(0, 0, 70, 70, 'url(#halo)', opacity=0.5) + sparkle(0, 0, 98, WHITE, 0.2), halo)
    tail = linear('tail', -100, 0, 100, 0, (0, WHITE, 0), (0.8, WHITE, 1), (1, WHITE, 1))
    save_centred('streak', 100, 10, fill(polygon([(-100, 0), (64, -8), (100, 0), (64, 8)]), 'url(#tail)'), tail)


@drawn
def lootPieces():
    """A coin in four steps of its tumble, the third of which can lie on the floor, and a gem."""
    for number, flat in enumerate((1, 0.78, 0.46, 0.2), 1):
        save_centred(f'coin-{number}', 40, 40, coin(0, -5, 33, flat, ink=5))
    save_centred('gem', 40, 40, gem(0, 0, 34, ink=5))


@drawn
def lootCardBack():
    """A card before it is turned over, and the white in which it is."""
    face, inner = box(-138, -208, 276, 416, 30), box(-116, -186, 232, 372, 16)
    lattice = ' '.join(f'M{x},-220 l440,440 M{x+440},-220 l-440,440' for x in range(-572, 140, 44))
    mark = 'M-27,-22 C-27,-56 29,-56 29,-22 C29,0 0,-2 0,20'
    body = toned(face, GOLD, 7, 5, ink=7)
    body += area(inner, 'url(#cloth)', line(lattice, 3, PURPLE['l'], 0.2), edge(inner, '#241A55', 6, 8), ink=6)
    body += toned(star(0, 0, 108, 80, 8), GOLD, 6, 4, ink=6) + toned(oval(0, 0, 70, 70), PURPLE, 6, 4, ink=6)
    body += line(mark, 28) + ellipse(0, 45, 16, 16, INK) + line(mark, 17, '#FFF7D8') + ellipse(0, 45, 10.5, 10.5, '#FFF7D8')
    body += ''.join(sparkle(x, y, 17, GOLD['l']) for x in (-82, 82) for y in (-150, 150))
    save_centred('card-back', 144, 214, body, radial('cloth', 0, 0, 220, (0, '#7B58D6'), (1, '#35267A')))
    save_centred('card-light', 144, 214, fill(face, WHITE))
