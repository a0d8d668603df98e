#pragma once
#include "catalogue/accesores.h"

class QString;
class VCMapCaja;
class VCMapCajaDatos;
class VCEnumList;

#define ZELT_KIND Historico
#define ZELT_DEF "catalogue/dictionary/historico.def"
#include "catalogue/filas.h"

// A plural link leads from a master to the records of a table that point to it. None is stored: they are derived from
// the indexes of the tables whenever boxes have been loaded, first those of every table, then the inherited ones.
QString GetIDLegibleTablaHistorico(VCMapObjeto const *);

// Forms, instructions and scripts name links. So each keeps the name that it got first, whoever else comes or goes. That of one that
// has gone is for whoever follows the same field, and nobody else's. The box of the table that they lead to knows them all.
// indice: as there (VCMapCajaDatos::m_plurales); id: what the link would like to be called in that master.
VCIdentificadorPrimario GetNombreHistorico(VCMapObjeto const *pMaestro, VCIdentificadorRef const &tabla, QStringList const &indice,
                                           VCIdentificadorPrimario id);
// Of a box that has been loaded. Boxes that didn't know each other may have given one name to two links, or have noted none: the
// names are for those that were saved with them, then for the box that inherits fewer, then by identifiers, whichever came first.
void OrdenaNombresHistoricos(VCMapCajaDatos const &caja);
// Those that are called so where their box doesn't meet another one that has taken the name.
QList<VCMapObjeto const *> GetHistoricosDesplazados(VCMapObjeto const *pMaestro, VCIdentificadorPrimario const &id);
// Two boxes that don't know each other may mean two links by one name. pQuien, an instruction or whatever else names it, means the
// one that its own box reaches, whichever others are loaded. Null: there is none; pQuien null: the one that is called so now.
VCMapObjeto *BuscaHistorico(VCMapObjeto const *pMaestro, VCIdentificadorPrimario const &id, VCMapObjeto const *pQuien);
VCIdentificadorPrimario GetIDActualHistorico(VCMapObjeto const *pMaestro, VCIdentificadorPrimario const &id, VCMapObjeto const *pQuien);
// By which pQuien is to name it: where only its own box is loaded, too.
VCIdentificadorPrimario GetNombreHistoricoPara(VCMapObjeto const *pHistorico, VCMapObjeto const *pQuien);
void AddItemsHistoricos(VCMapObjeto const *pMaestro, VCMapObjeto const *pQuien, VCEnumList &lista);
// What has come from another box goes on with the links that it named there.
void TraeNombresHistoricos(VCMapObjeto *pCopia, VCMapCaja const &origen);
// Before a table goes to another box. Heirs of that box may call links of their own as one to this table: it gets another name,
// and whoever names it follows.
void CedeNombresHistoricos(VCMapObjeto const *pTabla, VCMapCaja const &destino);
// Of a link whose table is renamed, in its box's m_plurales. The earlier name stays there for scripts and projects that didn't follow,
// lest they come to mean another box's link.
void CambiaNombreHistorico(VCMapCajaDatos &caja, QString const &szAntes, QString const &szAhora);
bool EsNombreAnterior(QVariant const &indice);
void LlevaNombresHistoricos(VCIdentificadorRef const &antes, VCIdentificadorRef const &ahora);       // of a table to another box
void SiguenNombresHistoricos(VCIdentificadorRef const &antes, VCMapObjeto const *pRenombrado);       // a table or an index

void CrearHistoricosAlIndice(VCMapObjeto const *pIndice);
void CrearHistoricosEnLosMaestrosDe(VCMapObjeto const *pTabla);
void HeredarHistoricosTablaExtension(VCMapObjeto *pTabla);
void LimpiarHistoricos(VCMapObjeto *pTabla);
