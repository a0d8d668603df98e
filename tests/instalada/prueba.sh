#!/bin/sh
# prueba.sh BUILD: installs that build and moves the installation to another folder. Then builds an external program with the
# installed libraries, and runs it with the installed server.
set -eu
fuera=$(mktemp -d)
servidor=
trap '[ -z "$servidor" ] || { kill "$servidor"; wait "$servidor" || true; }; rm -rf "$fuera"' EXIT
cmake --install "$1" --prefix "$fuera/antes" > /dev/null
mv "$fuera/antes" "$fuera/zelt"
cp -r "$(dirname "$0")" "$fuera/ajeno"
cmake -S "$fuera/ajeno" -B "$fuera/build" -G Ninja -DCMAKE_PREFIX_PATH="$fuera/zelt"
cmake --build "$fuera/build"
for programa in haldur pellow drafton; do
    "$fuera/zelt/bin/$programa" --help > /dev/null
done
"$fuera/zelt/bin/taller" data "$fuera/datos"
"$fuera/zelt/bin/haldur" run "$fuera/datos" --port 0 > "$fuera/direccion" &
servidor=$!
until grep -q krtl "$fuera/direccion"; do
    kill -0 "$servidor"
    sleep 0.1
done
url=$(sed 's,//,//ana:@,' "$fuera/direccion")/TALLER
"$fuera/build/ajeno" "$url" 99999001S "600 001"
test "$("$fuera/zelt/bin/taller" get "$url" CLIENTES 1 TELEFONO)" = "600 001"
! "$fuera/build/ajeno" "$url" NADIE "600 001"
