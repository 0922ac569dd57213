"""Cuts the faces with rare characters, which only players' names and letters need, out of the typeface that the KR, SC and TC faces are from.

Nothing runs this by itself. With the Debian packages fonts-noto-cjk, python3-fonttools and unicode-data: /usr/bin/python3 docs/letters.py
"""
import bz2
import pathlib
import sys
from concurrent.futures import ProcessPoolExecutor

from fontTools.fontBuilder import FontBuilder
from fontTools.pens.cu2quPen import Cu2QuPen
from fontTools.pens.transformPen import TransformPen
from fontTools.pens.ttGlyphPen import TTGlyphPen
from fontTools.ttLib import TTFont

SHARE = pathlib.Path(sys.argv[1] if len(sys.argv) > 1 else '/usr/share')
SOURCE = SHARE / 'fonts/opentype/noto/NotoSansCJK-Bold.ttc'
FONTS = pathlib.Path(__file__).parent.parent / 'content/Fonts'
JP, KR, SC, TC = range(4)

# Letters are drawn from fields of 48 pixels: half of the source's precision makes the files smaller by an eighth.
UNITS = 500


def characters(number):
    return TTFont(SOURCE, fontNumber=number, lazy=True).getBestCmap()


def unihan(file, name):
    lines = (line.split('\t') for line in bz2.open(SHARE / f'unicode/Unihan_{file}.txt.bz2', 'rt', encoding='utf-8') if line.startswith('U+'))
    return {int(line[0][2:], 16): line[2] for line in lines if line[1] == name}


def write(name, number, wanted):
    source = TTFont(SOURCE, fontNumber=number, lazy=True)
    scale = UNITS / source['head'].unitsPerEm
    names, glyphs = source.getBestCmap(), source.getGlyphSet()
    outlines, widths, places = {'.notdef': TTGlyphPen(None).glyph()}, {'.notdef': (UNITS, 0)}, {}
    for character in sorted(wanted):
        glyph = names[character]
        pen = TTGlyphPen(None)
        glyphs[glyph].draw(TransformPen(Cu2QuPen(pen, 0.5, reverse_direction=True), (scale, 0, 0, scale, 0, 0)))
        outline = pen.glyph()
        if outline.numberOfContours:
            outlines[glyph], widths[glyph], places[character] = outline, (round(glyphs[glyph].width * scale), 0), glyph
    face = FontBuilder(UNITS, isTTF=True)
    face.setupGlyphOrder(list(outlines))
    face.setupCharacterMap(places)
    face.setupGlyf(outlines)
    face.setupHorizontalMetrics({glyph: (width, getattr(outlines[glyph], 'xMin', 0)) for glyph, (width, _) in widths.items()})
    face.setupHorizontalHeader(ascent=round(source['hhea'].ascent * scale), descent=round(source['hhea'].descent * scale))
    face.setupNameTable({'copyright': source['name'].getDebugName(0), 'familyName': name, 'licenseDescription': source['name'].getDebugName(13)})
    face.setupPost(keepGlyphNames=False)
    # The same source gives the same bytes.
    face.font['head'].created = face.font['head'].modified = source['head'].modified
    face.font.recalcTimestamp = False
    face.save(FONTS / f'{name}.ttf')
    print(name, len(places))


if __name__ == '__main__':
    known = set().union(*(TTFont(face, lazy=True).getBestCmap() for face in FONTS.glob('*Bold.ttf')))
    forms = [characters(number) for number in (JP, KR, SC, TC)]
    core = unihan('DictionaryLikeData', 'kUnihanCore2020')
    common = unihan('OtherMappings', 'kTGH').keys() | unihan('IRGSources', 'kIICore').keys()
    han = {c for c in forms[SC] if 0x4E00 <= c <= 0x9FFF or c in core} - known
    # Whatever a keyboard of these countries wrote before there was Unicode.
    signs = set()
    for page in 'gbk', 'cp950', 'cp932', 'cp949':
        for pair in range(0x8140, 0xFF00):
            signs.update(map(ord, pair.to_bytes(2, 'big').decode(page, 'ignore')))
    signs = {c for c in signs & forms[KR].keys() - known if c < 0x3400 or 0xFB00 <= c < 0x20000}

    def differing(number, wanted):
        return {c for c in wanted if forms[number][c] != forms[SC][c]}

    faces = [
        ('KR-Rare', KR, set(range(0xAC00, 0xD7A4)) - known),
        ('JP-Rare', JP, differing(JP, (c for c in han if 'J' in core.get(c, '')))),
        ('SC-Rare', SC, han & common),
        ('TC-Rare', TC, differing(TC, han & common)),
        ('SC-Rarest', SC, han - common),
        ('TC-Rarest', TC, differing(TC, han - common)),
        ('KR-Signs', KR, signs),
    ]
    with ProcessPoolExecutor() as pool:
        list(pool.map(write, *zip(*faces)))
