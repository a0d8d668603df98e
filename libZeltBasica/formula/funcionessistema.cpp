/*
 * Defines three folders: system data, file paths and variables. The system functions ask the
 * calculator, Qt or the text language. The path functions work on the text of the path through
 * QFileInfo. The variable rows hold no function, because their first argument is a name that must
 * not be evaluated as a value.
 */
#include "funcionesformula.h"
#include "boxes/nombrepath.h"
#include "model/values/vcstringsmapidiomas.h"
#include "vccalculador.h"
#include "idiomaformula.h"
#include <QCoreApplication>
#include <QDir>
#include <QFileInfo>
#include <QHostInfo>
#include <QSysInfo>
#include <QUuid>

using V = VCValorFormula;
using C = VCCalculador;

namespace {

// Accepts "\" as a separator too, because the path may be from another system. The file needn't exist.
QFileInfo Senda(QString sz)
{
    // sz is a copy, so replacing the separators doesn't touch the caller's argument.
    return QFileInfo(sz.replace(QLatin1Char('\\'), QLatin1Char('/')));
}

void FolderPath(V *a, int, C &)
{
    const QFileInfo senda = Senda(a[0].T());
    // For a bare name path() would return ".", so without a separator the folder is empty.
    // "C:\datos\a.txt" gives "C:/datos", and "a.txt" gives an empty text.
    a[0] = senda.filePath().contains(QLatin1Char('/')) ? senda.path() : QString();
}

void JoinPath(V *a, int, C &)
{
    const QString szCarpeta = Senda(a[0].T()).filePath(), szNombre = Senda(a[1].T()).filePath();
    // With an empty folder the name is returned without a "/" in front, which would make it
    // absolute. Otherwise cleanPath() removes doubled separators and resolves "..": "datos/" and
    // "/a.txt" give "datos/a.txt", and "a/b" and "../c" give "a/c".
    a[0] = szCarpeta.isEmpty() ? szNombre : QDir::cleanPath(szCarpeta + QLatin1Char('/') + szNombre);
}

}

// None of these results follows from the arguments, as there are none, so the rows carry the form
// Usuario or Azar instead of Normal. The language and country codes are the two halves of a locale
// name: "es_ES" gives "es" and "ES".
static const VCFilaFuncion aFuncionesSistema[] = {
    {"serverIp()", QT_TRANSLATE_NOOP("VCCalculador", "Dirección IP del servidor"), "", 'T',
        [](V *a, int, C &c) { a[0] = c.GetIPServidor(); }, VCFilaFuncion::Usuario},
    {"clientIp()", QT_TRANSLATE_NOOP("VCCalculador", "Dirección IP del cliente"), "", 'T',
        [](V *a, int, C &c) { a[0] = c.GetIPCliente(); }, VCFilaFuncion::Usuario},
    {"machineName()", QT_TRANSLATE_NOOP("VCCalculador", "Nombre del equipo"), "", 'T',
        [](V *a, int, C &) { a[0] = QHostInfo::localHostName(); }, VCFilaFuncion::Usuario},
    {"osName()", QT_TRANSLATE_NOOP("VCCalculador", "Nombre del sistema operativo"), "", 'T',
        [](V *a, int, C &) { a[0] = QSysInfo::prettyProductName(); }, VCFilaFuncion::Usuario},
    {"languageCode()", QT_TRANSLATE_NOOP("VCCalculador", "Código del idioma en curso"), "", 'T',
        [](V *a, int, C &) { a[0] = IdiomaDeTextos().name().section(QLatin1Char('_'), 0, 0); }, VCFilaFuncion::Usuario},
    {"countryCode()", QT_TRANSLATE_NOOP("VCCalculador", "Código del país en curso"), "", 'T',
        [](V *a, int, C &) { a[0] = IdiomaDeTextos().name().section(QLatin1Char('_'), 1, 1); }, VCFilaFuncion::Usuario},
    {"uuid()", QT_TRANSLATE_NOOP("VCCalculador", "Identificador único nuevo"), "", 'T',
        [](V *a, int, C &) { a[0] = QUuid::createUuid().toString(QUuid::WithoutBraces); }, VCFilaFuncion::Azar},
};
const VCCarpetaFunciones FuncionesSistema(QT_TRANSLATE_NOOP("VCCalculador", "Sistema"), aFuncionesSistema);

// The base name keeps inner dots and the extension is what follows the last one: "b.tar.gz" splits
// into "b.tar" and "gz". A path that ends in a separator has an empty file name. validFileName()
// assigns nothing because ValidaNombrePath() works on a[0] itself.
static const VCFilaFuncion aFuncionesSendas[] = {
    {"fileName(senda)", QT_TRANSLATE_NOOP("VCCalculador", "Nombre del fichero de una senda"), "T", 'T',
        [](V *a, int, C &) { a[0] = Senda(a[0].T()).fileName(); }},
    {"fileBaseName(senda)", QT_TRANSLATE_NOOP("VCCalculador", "Nombre del fichero sin extensión"), "T", 'T',
        [](V *a, int, C &) { a[0] = Senda(a[0].T()).completeBaseName(); }},
    {"fileExtension(senda)", QT_TRANSLATE_NOOP("VCCalculador", "Extensión del fichero"), "T", 'T',
        [](V *a, int, C &) { a[0] = Senda(a[0].T()).suffix(); }},
    {"folderPath(senda)", QT_TRANSLATE_NOOP("VCCalculador", "Directorio de una senda"), "T", 'T', FolderPath},
    {"joinPath(directorio, nombre)", QT_TRANSLATE_NOOP("VCCalculador", "Une un directorio y un nombre"), "TT", 'T',
        JoinPath},
    {"isValidFileName(nombre)", QT_TRANSLATE_NOOP("VCCalculador", "Indica si un nombre vale para un fichero"), "T", 'L',
        [](V *a, int, C &) { a[0] = EsNombrePathValido(a[0].T(), nullptr); }},
    {"validFileName(nombre)", QT_TRANSLATE_NOOP("VCCalculador", "Convierte un texto en un nombre de fichero válido"), "T", 'T',
        [](V *a, int, C &) { ValidaNombrePath(a[0].T(), QLatin1Char('_')); }},
};
const VCCarpetaFunciones FuncionesSendas(QT_TRANSLATE_NOOP("VCCalculador", "Sendas"), aFuncionesSendas);

// These forms make TomaNombre() true. With a null pFuncion the rows can't be called like normal
// functions, so whoever handles a formula must test the form first.
static const VCFilaFuncion aFuncionesVariables[] = {
    {"setVar(variable, valor)", QT_TRANSLATE_NOOP("VCCalculador", "Cambia una variable local y devuelve su valor"), "VV", 'V',
        nullptr, VCFilaFuncion::PonVariable},
    {"arraySize(variable)", QT_TRANSLATE_NOOP("VCCalculador", "Número de elementos de una variable array"), "V", 'N',
        nullptr, VCFilaFuncion::MideArray},
    {"oldValue(campo)", QT_TRANSLATE_NOOP("VCCalculador", "Valor que tenía un campo al leer la ficha"), "V", 'V',
        nullptr, VCFilaFuncion::ValorAntiguo},
};
const VCCarpetaFunciones FuncionesVariables(QT_TRANSLATE_NOOP("VCCalculador", "Variables y campos"), aFuncionesVariables);
