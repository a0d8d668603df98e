#!/bin/sh
# Renews a catalogue from the sources whose texts it holds: cmake/textos.sh FILE_en.ts SOURCE…, such as
#     for i in en zh_cn; do cmake/textos.sh resources/libZeltBasica/idiomas/catalogo_$i.ts libZeltBasica/catalogue; done
# Texts that these sources don't hold leave it. Then translate what is marked "unfinished"; the build puts every finished
# text into the library.
set -eu
[ $# -gt 1 ] || { sed -n '2,5s/^# //p' "$0" >&2; exit 2; }
ts=$1; shift
case $ts in */veradizo/*) origen=en ;; *) origen=es ;; esac      # the report engine and its designer are written in English
copia=$(mktemp -d)
trap 'rm -rf "$copia"' EXIT
find "$@" \( -name '*.cpp' -o -name '*.h' -o -name '*.qml' -o -name '*.ui' \) -exec cp -f --backup=numbered -t "$copia" {} +
find "$copia" -name '*.cpp.~*' -exec mv {} {}.cpp \;                 # two files of one name
# The gallery's Texto("…") is short for translate("Galeria", "…"), which lupdate can't know.
grep -l '"galeria.h"' "$copia"/* | xargs -r sed -i 's/\bTexto("/QCoreApplication::translate("Galeria", "/g'
# Nor does it read the rows of the project model: names of properties, instructions and their parameters.
noop() { sed -nE "s/^($1) *\\([^\"]*(\"([^\"\\\\]|\\\\.)+\").*/QT_TRANSLATE_NOOP(\"$2\", \\2)/p"; }
find "$@" -name '*.def' | sort | while read -r f; do
    noop 'FILA|ENUMERADA' VCMapObjeto < "$f"
    noop COMANDO MapInstrucciones < "$f"
    noop 'PARAMETRO|VARIABLE|ENUMERADO' MapInstruccionParametros < "$f"
done > "$copia/filas.cpp"
# Nor the parameters in the syntax of formula functions, which are translated word by word.
find "$@" -path '*libZeltBasica/formula/*.cpp' -exec cat {} + | grep -oE '"[[:alnum:]:.]+\([^"()]+\)"' | cut -d'(' -f2 |
    LC_ALL=C.UTF-8 grep -oE '[[:alpha:]]+' | sed 's/.*/QT_TRANSLATE_NOOP("ParametrosFormula", "&")/' > "$copia/parametros.cpp"
/usr/lib/qt5/bin/lupdate -silent -no-obsolete -locations none -source-language $origen "$copia" -ts "$ts"
