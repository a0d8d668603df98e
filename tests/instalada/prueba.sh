#!/bin/sh
# prueba.sh BUILD: installs that build, moves the prefix, and builds and runs a program against it; the installed programs run too.
set -eu
fuera=$(mktemp -d)
trap 'rm -rf "$fuera"' EXIT
cmake --install "$1" --prefix "$fuera/antes" > /dev/null
mv "$fuera/antes" "$fuera/zelt"
cp -r "$(dirname "$0")" "$fuera/ajeno"
cmake -S "$fuera/ajeno" -B "$fuera/build" -G Ninja -DCMAKE_PREFIX_PATH="$fuera/zelt"
cmake --build "$fuera/build"
"$fuera/zelt/bin/taller" boxes "$fuera/cajas"
test "$("$fuera/build/ajeno" "$fuera/cajas/tallerdat.kcd")" = CLIENTES
for programa in haldur pellow drafton; do
    "$fuera/zelt/bin/$programa" --help > /dev/null
done
