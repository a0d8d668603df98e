/*
 * Answers the questions of scripts about projects, constants, static tables and global variables.
 * Catalogue objects are looked up through GetEstibador() by type and reference id, and
 * VCInfoObjectForScript then supplies their names, ids and children. Global variables take another
 * path: Global() fetches the value as a VCDato, and the functions after it differ just in the type
 * they convert it to.
 */
#include "vckorlanapplicationobjectforscript.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/tablaestaticaitem.h"
#include "model/vcmapobjeto.h"
#include "script/info/vcinfoobjectforscript.h"
#include "script/info/vcinfoprojectforscript.h"
#include "script/io/vfileinfo.h"

using AppScript = VCKorlanApplicationObjectForScript;

AppScript::VCKorlanApplicationObjectForScript(QObject *pParent)
    : QObject(pParent)
{
    m_sysInfo.InitBasica();
    // This member is destroyed before the QObject base, and its destructor removes it from the
    // list of children, so the base doesn't delete it a second time.
    m_sysInfo.setParent(this);                            // QML deletes objects without a parent
}

// The objects in m_unidades belong to this one. qDeleteAll() leaves the container itself alone,
// which is enough here, as it is destroyed right afterwards.
AppScript::~VCKorlanApplicationObjectForScript() { qDeleteAll(m_unidades); }

// --- Projects, constants and static tables -----------------------------------------------------------------------------

static VCInfoObjectForScript &InfoDeConstante(QString const &szIdRef)
{
    return *VCInfoObjectForScript::De(GetEstibador()->GetObjeto(EMITipoMapObjeto::Constante, szIdRef));
}

// Finds the item in two steps: first the table by its id, then its child number nItem among the
// children of type TypeStaticTableItem. The functions for id, name and image share it, so that the
// same index means the same item in each.
static VCMapObjeto const *ItemEstatico(QString const &szIdRefTabla, int nItem)
{
    VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::TablaEstatica, szIdRefTabla);
    return VCInfoObjectForScript::HijoEn(pTabla, VCInfoObjectForScript::TypeStaticTableItem, nItem);
}

QObject *AppScript::projectInfo(QString const &szAlias) { return VCInfoProjectForScript::De(GetEstibador()->GetCajaByAlias(szAlias)); }
QString AppScript::constant(QString const &szIdRef) { return InfoDeConstante(szIdRef).name(); }
QString AppScript::constant(QString const &szIdRef, int nLenguaje, int nPais) { return InfoDeConstante(szIdRef).name(nLenguaje, nPais); }
QString AppScript::staticTableItemId(QString const &szTabla, int n) { return VCInfoObjectForScript::De(ItemEstatico(szTabla, n))->id(); }
QString AppScript::staticTableItemName(QString const &szTabla, int n) { return VCInfoObjectForScript::De(ItemEstatico(szTabla, n))->name(); }

QString AppScript::staticTableItemName(QString const &szIdRefTable, int nItemIndex, int nLenguaje, int nPais)
{
    return VCInfoObjectForScript::De(ItemEstatico(szIdRefTable, nItemIndex))->name(nLenguaje, nPais);
}

int AppScript::staticTableItemCount(QString const &szIdRefTable)
{
    VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::TablaEstatica, szIdRefTable);
    // Counts the same type of child that ItemEstatico() selects; the two must stay in step, or
    // scripts that loop up to this count would reach the wrong items.
    return VCInfoObjectForScript::De(pTabla)->subObjectCount(VCInfoObjectForScript::TypeStaticTableItem);
}

QObject *AppScript::staticTableItemImage(QString const &szIdRefTable, int nItemIndex)
{
    VCMapObjeto const *pItem = ItemEstatico(szIdRefTable, nItemIndex);
    // Without an item the script gets null. The const_cast is needed because a script can only
    // receive a pointer to a non-const QObject.
    return pItem ? const_cast<VCImagen *>(GetImagenDibujoTablaEstaticaItem(pItem)) : nullptr;
}

// --- Global variables --------------------------------------------------------------------------------------------------

// If the variable doesn't exist, returns an empty text, which converts to the empty value of every type.
VCDato AppScript::Global(QString const &szIdRefVar, std::optional<int> nElemento)
{
    // Scripts therefore can't tell a missing variable from one that holds an empty text; both give
    // the same results in the functions below.
    return GetGlobal(szIdRefVar, nElemento).value_or(VCDato(QString()));
}

QString AppScript::globalVarToString(QString const &sz) { return Global(sz).GetTexto(); }
double AppScript::globalVarToDouble(QString const &sz) { return Global(sz).GetValor().toDouble(); }
qint64 AppScript::globalVarToInt(QString const &sz) { return Global(sz).GetValor().toInt64(); }
// Goes through the integer, so -1 counts as true just like 1, and only 0 is false.
bool AppScript::globalVarToBool(QString const &sz) { return Global(sz).GetValor().toInt64() != 0; }
QDateTime AppScript::globalVarToDateTime(QString const &sz) { return Global(sz).GetTiempo(); }
QDate AppScript::globalVarToDate(QString const &sz) { return Global(sz).GetFecha(); }
QTime AppScript::globalVarToTime(QString const &sz) { return Global(sz).GetHora(); }
bool AppScript::isGlobalVarEmpty(QString const &sz) { return Global(sz).IsEmpty(); }

// The array functions pass n on as the element, and GetGlobal() decides whether it exists. If it
// returns nothing, the result is the same as for a missing variable, with no error for the script.
QString AppScript::globalVarArrayToString(QString const &sz, int n) { return Global(sz, n).GetTexto(); }
double AppScript::globalVarArrayToDouble(QString const &sz, int n) { return Global(sz, n).GetValor().toDouble(); }
qint64 AppScript::globalVarArrayToInt(QString const &sz, int n) { return Global(sz, n).GetValor().toInt64(); }
bool AppScript::globalVarArrayToBool(QString const &sz, int n) { return Global(sz, n).GetValor().toInt64() != 0; }
QDateTime AppScript::globalVarArrayToDateTime(QString const &sz, int n) { return Global(sz, n).GetTiempo(); }
QDate AppScript::globalVarArrayToDate(QString const &sz, int n) { return Global(sz, n).GetFecha(); }
QTime AppScript::globalVarArrayToTime(QString const &sz, int n) { return Global(sz, n).GetHora(); }
bool AppScript::isGlobalVarArrayEmpty(QString const &sz, int n) { return Global(sz, n).IsEmpty(); }
