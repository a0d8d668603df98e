#!/bin/sh
# Updates the translation files from the sources. New texts are marked "unfinished": translate them and remove the mark.
# Texts that are no longer in the sources are removed. Translation files that aren't in the table are edited by hand.
#     cmake/textos.sh            updates all files
#     cmake/textos.sh FOLDER     writes the updated files to FOLDER, and leaves those of the project unchanged
set -eu
cd "$(dirname "$0")/.."
destino=${1:-.}

catalogos() {    # columns: language of the texts, translation file, source folders (without subfolders in another language)
    cat <<'FIN'
es resources/libZeltBasica/idiomas/textos           libZeltBasica
es resources/libZeltGui/idiomas/textos              libZeltGui/shell libZeltGui/graphics libZeltGui/designer/host
en resources/libZeltGui/idiomas/veradizo/textos     libZeltGui/report libZeltGui/designer
es resources/libZeltGuiMap/idiomas/textos           libZeltGuiMap resources/libZeltGuiMap/LoginQML platform/gridkit
es resources/libZeltClientRunGui/idiomas/textos     libZeltClientRunGui
es platform/client/idiomas/textos                   platform/client
es platform/environment/idiomas/textos              platform/environment
FIN
}

copia=$(mktemp -d)
trap 'rm -rf "$copia"' EXIT

# reune LANGUAGE FOLDER…: copies the sources for lupdate, and adds files with the texts that it wouldn't find in them
reune() {
    ajeno=; [ "$1" = es ] || ajeno=libZeltGui/designer/host; shift
    rm -rf "$copia"; mkdir "$copia"
    find "$@" -path "$ajeno" -prune -o \( -name '*.cpp' -o -name '*.h' -o -name '*.qml' -o -name '*.ui' \) \
        -exec cp -f --backup=numbered -t "$copia" {} +
    find "$copia" -name '*.cpp.~*' -exec mv {} {}.cpp \;                 # files with the same name
    # Texts in .def files: names of properties, instructions and their parameters.
    noop() { sed -nE "s/^($1) *\\([^\"]*(\"([^\"\\\\]|\\\\.)+\").*/QT_TRANSLATE_NOOP(\"$2\", \\2)/p"; }
    find "$@" -name '*.def' | sort | while read -r f; do
        noop 'FILA|ENUMERADA' VCMapObjeto < "$f"
        noop COMANDO MapInstrucciones < "$f"
        noop 'PARAMETRO|VARIABLE|ENUMERADO' MapInstruccionParametros < "$f"
    done > "$copia/filas.cpp"
    # Names of parameters in the syntax of formula functions. They are translated word by word.
    find "$@" -path '*libZeltBasica/formula/*.cpp' -exec cat {} + | grep -oE '"[[:alnum:]:.]+\([^"()]+\)"' | cut -d'(' -f2 |
        LC_ALL=C.UTF-8 grep -oE '[[:alpha:]]+' | sed 's/.*/QT_TRANSLATE_NOOP("ParametrosFormula", "&")/' > "$copia/parametros.cpp"
}

catalogos | while read -r origen catalogo carpetas; do
    reune "$origen" $carpetas
    [ "$origen" = es ] && otro=en || otro=es
    mkdir -p "$destino/$(dirname "$catalogo")"
    for idioma in $otro zh_cn; do
        ts=$destino/${catalogo}_$idioma.ts
        [ "$destino" = . ] || cp "${catalogo}_$idioma.ts" "$ts"
        # lupdate warns about methods without their class declaration, but finds their texts anyway.
        /usr/lib/qt5/bin/lupdate -silent -no-obsolete -locations none -source-language "$origen" "$copia" -ts "$ts" 2>&1 |
            grep -vE 'Qualifying with unknown|Ignoring definition of undeclared' >&2 || true
    done
done
