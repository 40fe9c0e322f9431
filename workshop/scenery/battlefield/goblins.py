"""What goblins build in place of towers and barracks: logs, rope, hide and bone."""
from castle import *
from scenery import *

WOOD = dict(b='#A8693C', s='#7C4728', l='#CF935A', d='#55301F')
DARK_WOOD = dict(b=WOOD['s'], s=WOOD['d'], l=WOOD['b'])
BONE = dict(b='#F3E9D2', s='#C9B79C')
ROPE = '#E2C698'


def inked(outline, fill, inner='', width=12):
    return path(outline, fill, INK, width) + path(outline, fill) + (clipped(outline, inner) if inner else '')


def log(x0, y0, x1, y1, width, c=WOOD):
    def line(shift):
        return f'M{num(x0 + shift)} {num(y0 + shift * 0.4)}L{num(x1 + shift)} {num(y1 + shift * 0.4)}'

    return (
        path(line(0), 'none', INK, width + 11)
        + path(line(0), 'none', c['s'], width)
        + path(line(-width * 0.16), 'none', c['b'], width * 0.62)
        + path(line(-width * 0.28), 'none', c['l'], width * 0.16)
    )


def stake(x, y, height, width, c=WOOD, lean=0):
    """A sharpened log that stands on (x, y)."""
    half, tip, neck = width / 2, y - height, y - height + width * 0.9
    outline = polygon([(x - half, y), (x - half + lean, neck), (x + lean, tip), (x + half + lean, neck), (x + half, y), (x, y + 4)])
    tones = path(polygon([(x + 2, y + 9), (x + 2 + lean, tip), (x + width, tip), (x + width, y + 9)]), c['s'])
    tones += path(polygon([(x - width + lean, neck), (x + lean, neck + 5), (x + width + lean, neck), (x + lean, tip - 20)]), c['l'])
    return inked(outline, c['b'], tones, 9)


def palisade(y, radius, height, count, front, seed, flatness=0.42):
    dice, ring = random.Random(seed), Drum(y, radius, y, radius, flatness if front else -flatness)
    places = sorted((ring.point(i / (count - 1), 0) for i in range(count)), key=lambda place: place[1])
    c = WOOD if front else DARK_WOOD
    return ''.join(stake(x, foot, height * dice.uniform(0.86, 1.1), 26, c, x * 0.06) for x, foot in places)


def lashing(x, y, width=15):
    turns = ''.join(f'M{num(x - width)} {num(y + i * 7 - 3)}l{width * 2} -7' for i in range(3))
    return path(turns, 'none', INK, 12) + path(turns, 'none', ROPE, 5)


def skull(x, y, size):
    def horn(side):
        return inked(f'M{side * 20} -16Q{side * 46} -16 {side * 48} -48Q{side * 62} -6 {side * 24} 4Z', BONE['b' if side < 0 else 's'], width=9)

    head = 'M-27 0Q-29 -29 0 -29Q29 -29 27 0Q26 12 15 15V29H-15V15Q-26 12 -27 0Z'
    o = horn(-1) + horn(1) + inked(head, BONE['b'], path('M12 -32Q26 0 6 32H40V-32Z', BONE['s']), 9)
    o += path('M-20 -7L-5 -1Q-6 9 -14 8Q-21 5 -20 -7ZM20 -7L5 -1Q6 9 14 8Q21 5 20 -7ZM0 9L4 16H-4Z', INK)
    o += path('M-6 21V29M6 21V29', 'none', INK, 3)
    return f'<g transform="translate({x} {y}) scale({size})">{o}</g>\n'


def hide(x, y, width, height, c):
    """A ragged cloth that hangs down from (x, y)."""
    hem = [(1, 0.86), (0.62, 0.74), (0.3, 1), (-0.1, 0.8), (-0.5, 0.96), (-0.72, 0.76), (-1, 0.88)]
    outline = polygon([(x - width, y), (x, y + 7), (x + width, y)] + [(x + a * width, y + b * height) for a, b in hem])
    tones = path(f'M{x + width * 0.4} {y - 9}h{width}v{height + 20}h{-width}Z', c['s'])
    return inked(outline, c['b'], tones + path(f'M{x - width + 8} {y}v{height}', 'none', c['l'], 6, 0.8), 10)


def footing():
    return shadow(124, 56, x=20, y=-4) + plinth(100, 0, 20, seed=7)


def goblin_tower(c, side):
    o = footing() + log(-34, -42, -28, -210, 20, DARK_WOOD) + log(34, -42, 28, -210, 20, DARK_WOOD)
    o += log(-64, -44, 50, -170, 13, DARK_WOOD) + log(64, -44, -50, -170, 13)
    for x in (-1, 1):
        o += log(x * 68, -10, x * 50, -210, 27) + lashing(x * 65, -50) + lashing(x * 54, -168)
    o += Drum(-196, 84, -214, 88).draw(WOOD['b'], WOOD['s'], WOOD['l'], 6, top=WOOD['d'])
    o += palisade(-214, 76, 62, 7, False, 2) + log(0, -220, 0, -270, 18, DARK_WOOD)
    o += gem(0, -330, 36, 72, (c['b'], c['s'], c['l'], c['w']))
    for x in (-1, 1):  # tusks hold the stone
        tusk = f'M{x * 16} -236Q{x * 92} -280 {x * 50} -372Q{x * 62} -296 {x * 2} -262Z'
        o += inked(tusk, BONE['b' if x < 0 else 's'], width=11)
    o += palisade(-208, 78, 62, 8, True, 3) + hoop(Drum(-204, 91, -216, 92), 0, 1, dict(b=ROPE, s='#B8966A', l=BONE['b']), 5)
    o += hide(0, -168, 33, 92, c) + skull(0, -180, 0.85)
    save('world/pieces/goblin-tower-' + side, (-165, -460, 340, 540), o)


def goblin_ruin():
    o = footing() + stake(-34, -42, 84, 22, DARK_WOOD, -6) + stake(34, -42, 52, 22, DARK_WOOD, 8)
    o += log(-56, -52, 84, -18, 15, DARK_WOOD) + stake(-66, -12, 78, 28, WOOD, 5) + stake(68, -12, 104, 28, WOOD, -8)
    o += lashing(66, -46) + log(-104, 22, 22, -30, 20) + log(30, 42, 118, 16, 16) + skull(-14, 12, 0.7)
    save('world/pieces/goblin-ruin', (-165, -205, 340, 285), o)


def cage(c, side):
    floor = Drum(0, 112, -22, 108)
    o = shadow(136, 58, x=20, y=-2) + floor.draw(WOOD['b'], WOOD['s'], WOOD['l'], 6, top=WOOD['d'])
    o += inked(bumpy(0, -26, 76, 24, 12, seed=4), GOLD['s'], path(bumpy(-12, -32, 56, 16, 9, seed=5), GOLD['b']), 5)  # straw
    for flatness, tones, count in ((-0.42, DARK_WOOD, 6), (0.42, WOOD, 7)):
        ring = Drum(-22, 96, -150, 88, flatness)
        for i in range(count):
            t = 0.5 + (i / (count - 1) - 0.5) * (1 if flatness > 0 else 0.72)
            o += log(*ring.point(t, 0), *ring.point(t, 1), 12, tones)
    o += hoop(Drum(-62, 101, -74, 100), 0, 1, CASTLE, 5)
    o += path('M-10 -26V-38Q0 -52 10 -38V-26', 'none', INK, 7) + inked('M-16 -30H16V-2H-16Z', GOLD['b'], path('M6 -40H30V9H6Z', GOLD['s']), 9)
    o += path('M0 -21V-11', 'none', INK, 6) + log(-22, -246, 14, -196, 8) + log(24, -248, -12, -196, 8, DARK_WOOD)
    o += cone_roof(-150, 122, 80, c, k=0.3, rows=3, flare=0.15) + skull(0, -146, 0.7)
    save('world/pieces/cage-' + side, (-165, -270, 340, 345), o)


def cage_ruin():
    floor = Drum(0, 112, -22, 108)
    o = shadow(136, 58, x=20, y=-2) + floor.draw(WOOD['b'], WOOD['s'], WOOD['l'], 6, top=WOOD['d'])
    o += inked(bumpy(-6, -26, 76, 24, 12, seed=4), GOLD['s'], path(bumpy(-18, -32, 56, 16, 9, seed=5), GOLD['b']), 5)  # straw
    o += log(-82, -36, -88, -84, 12, DARK_WOOD) + log(-30, -62, -36, -128, 12, DARK_WOOD) + log(34, -62, 52, -100, 12, DARK_WOOD)
    o += log(88, -34, 128, -62, 12, DARK_WOOD) + log(-70, -8, -104, -40, 12) + log(66, -4, 60, -52, 12)
    o += log(-28, 30, 84, -24, 13) + log(-134, 36, -40, 20, 12) + lashing(24, 6, 12) + skull(-46, 4, 0.6)
    o += path('M-10 -26V-38Q0 -52 10 -38', 'none', INK, 7) + inked('M-16 -30H16V-2H-16Z', GOLD['b'], path('M6 -40H30V9H6Z', GOLD['s']), 9)
    save('world/pieces/cage-ruin', (-165, -205, 340, 285), o)


for colours, name in ((OWN, 'own'), (ENEMY, 'enemy')):
    goblin_tower(colours, name)
    cage(colours, name)
goblin_ruin()
cage_ruin()
