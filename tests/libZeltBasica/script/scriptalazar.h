#pragma once
#include <QByteArray>

// Returns a script that calls random functions with random arguments, also of objects whose owner was deleted. Later
// calls use the results of earlier ones. The caller must define the variables semilla, pasos, textos (names that
// exist in the test) and cosas (objects to begin with). With traza defined, the script prints each call. Its result
// is the number of calls that have returned.
inline QByteArray ScriptAlAzar()
{
    return R"js(
var vueltas = 0, ultima = '';
function azar(n) { semilla = semilla * 16807 % 2147483647; return semilla % n; }
function uno(lista) { return lista[azar(lista.length)]; }
function valor(hondo) {
    switch (azar(hondo ? 13 : 16)) {
    case 0: return uno([0, 1, -1, 2, 3, 7, 1e9, -1e10, 1e300, 0.5]);
    case 1: return azar(10);
    case 2: case 3: case 4: return uno(textos);
    case 5: return null;
    case 6: return undefined;
    case 7: return azar(2) == 1;
    case 8: return new Date(1900 + azar(300), azar(12), azar(31), azar(24));
    case 9: return new Date(NaN);
    case 10: case 11: case 12: return uno(cosas);
    case 13: return [valor(true), valor(true), valor(true)];
    case 14: return {a: valor(true), b: valor(true)};
    default: return function () { throw valor(true); };
    }
}
function excluido(n) { return /wait|processEvents|startProgram|exec|regen|beep|abort|sendUser|timeout/i.test(n); }
for (var i = 0; i < pasos; i++) {
    try {
        var o = uno(cosas), nombres = [];
        for (var n in o) nombres.push(n);
        if (!nombres.length || excluido(n = uno(nombres))) continue;
        var miembro = azar(4) ? o[n] : o[n.replace(/\(.*/, '')], r = miembro;
        if (typeof miembro == 'function') {
            var args = [];
            for (var k = azar(5); k > 0; k--) args.push(valor(false));
            if (typeof traza != 'undefined') print(i + ' ' + n + ' ' + args.map(function (a) { return typeof a + ' ' + a; }).join('; '));
            r = miembro.apply(azar(20) ? o : uno(cosas), args);
        } else if (azar(4) == 0) {
            o[n] = valor(false);
        }
        vueltas++;
        if (r !== null && typeof r == 'object') cosas[azar(60) + 4] = r;
    } catch (e) {
    }
    for (var j = 0; j < cosas.length; j++) if (cosas[j] === undefined) cosas[j] = theRoot;
    if (azar(60) == 0) { cosas[azar(60) + 4] = theRoot; gc(); }
}
vueltas
)js";
}
