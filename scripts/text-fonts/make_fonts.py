#!/usr/bin/env python3
"""Cuts the app's font faces from the variable Roboto Flex, for phones (assets/fonts) and browsers (public/fonts).

Needs Debian's packages python3-fonttools, python3-brotli and woff2. Takes the folder with the files of the npm package @fontsource-variable/roboto-flex:
    npm pack @fontsource-variable/roboto-flex && tar xzf fontsource-*.tgz && scripts/text-fonts/make_fonts.py package/files
"""

import shutil
import subprocess
import sys
import tempfile
from pathlib import Path

from fontTools.merge import Merger
from fontTools.subset import Options, Subsetter
from fontTools.ttLib import TTFont
from fontTools.varLib.instancer import instantiateVariableFont

PROJECT = Path(__file__).parents[2]
FACES = {
    "RobotoFlex-Body": {},
    "RobotoFlex-BodyBold": {"wght": 700},
    "RobotoFlex-BodyItalic": {"slnt": -10},
    "RobotoFlex-Display": {"wght": 750, "wdth": 115, "opsz": 30},
    "RobotoFlex-Button": {"wght": 600},
}
# Latin with all Nordic, Sami, Baltic and Polish letters, and common signs.
CHARACTERS = [*range(0x20, 0x180), *range(0x218, 0x21C), *range(0x2010, 0x2040), 0x20AC, 0x2122, 0x2190, 0x2191]
CHARACTERS += [0x2192, 0x2193, 0x2212, 0x1E9E]


def cut(source: Path, location: dict) -> TTFont:
    font = TTFont(source)
    everywhere = {axis.axisTag: axis.defaultValue for axis in font["fvar"].axes}
    font = instantiateVariableFont(font, {**everywhere, **location})
    del font["STAT"]
    return font


def rename(font: TTFont, name: str) -> None:
    """Phones find a face by these names."""
    font["name"].names = [record for record in font["name"].names if record.nameID in (0, 5, 13, 14)]
    for name_id, text in {1: name, 2: "Regular", 3: name, 4: name, 6: name}.items():
        font["name"].setName(text, name_id, 3, 1, 0x409)


def make(files: Path, name: str, location: dict) -> None:
    with tempfile.TemporaryDirectory() as folder:
        parts = []
        for characters in ("latin", "latin-ext"):
            part = Path(folder) / f"{characters}.ttf"
            source = Path(folder) / f"{characters}-source.woff2"
            shutil.copy(files / f"roboto-flex-{characters}-full-normal.woff2", source)
            subprocess.run(["woff2_decompress", source], check=True)
            cut(source.with_suffix(".ttf"), location).save(part)
            parts.append(str(part))
        font = Merger().merge(parts)

    options = Options(hinting=False, layout_features=["ccmp", "kern", "locl", "mark", "mkmk"])
    subsetter = Subsetter(options)
    subsetter.populate(unicodes=CHARACTERS)
    subsetter.subset(font)
    rename(font, name)

    font.save(PROJECT / "assets" / "fonts" / f"{name}.ttf")
    font.flavor = "woff2"
    font.save(PROJECT / "public" / "fonts" / f"{name}.woff2")


for name, location in FACES.items():
    make(Path(sys.argv[1]), name, location)
