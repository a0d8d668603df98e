#pragma once
#include "catalogue/accesores.h"

class QString;
class VCMapCaja;
class VCMapCajaDatos;
class VCEnumList;

#define ZELT_KIND Historico
#define ZELT_DEF "catalogue/dictionary/historico.def"
#include "catalogue/filas.h"

// A plural link (histórico) leads from a master to the records of a table that point to it. Links aren't
// stored: they are derived from the indexes of the tables when boxes have been loaded, first those of all
// tables, then those that extension tables inherit.
QString GetIDLegibleTablaHistorico(VCMapObjeto const *);

// Returns a name for a link. Forms, instructions and scripts refer to links by name, so a link keeps its first name
// when other links are added or deleted. The name of a deleted link is only reused for a link that follows the same
// field. The box of the table to which a link leads stores its names. indice: a value as in
// VCMapCajaDatos::m_plurales; id: the preferred name.
VCIdentificadorPrimario GetNombreHistorico(VCMapObjeto const *pMaestro, VCIdentificadorRef const &tabla, QStringList const &indice,
                                           VCIdentificadorPrimario id);
// Call this for a box that was loaded. Assigns the names of the links so that they don't depend on the order in which
// boxes are loaded. If several links claim one name, the link whose box was saved with it gets the name, otherwise the
// link whose box inherits from the fewest boxes.
void OrdenaNombresHistoricos(VCMapCajaDatos const &caja);
// Returns the links that have this name in their own box. They have another name now if a link of another box uses it.
QList<VCMapObjeto const *> GetHistoricosDesplazados(VCMapObjeto const *pMaestro, VCIdentificadorPrimario const &id);
// Finds a link by its name. Boxes that weren't loaded together may use one name for two links. pQuien is the instruction or
// other object that contains the name: the function returns the link that pQuien's box can reach, whichever other boxes are
// loaded. pQuien null: the link that has the name now. Returns null if there is no link.
VCMapObjeto *BuscaHistorico(VCMapObjeto const *pMaestro, VCIdentificadorPrimario const &id, VCMapObjeto const *pQuien);
VCIdentificadorPrimario GetIDActualHistorico(VCMapObjeto const *pMaestro, VCIdentificadorPrimario const &id, VCMapObjeto const *pQuien);
// Returns the name by which pQuien must refer to the link, so that it is also found if only pQuien's box is loaded.
VCIdentificadorPrimario GetNombreHistoricoPara(VCMapObjeto const *pHistorico, VCMapObjeto const *pQuien);
void AddItemsHistoricos(VCMapObjeto const *pMaestro, VCMapObjeto const *pQuien, VCEnumList &lista);
// Call this for an object that was copied from another box: its instructions then refer to the same links as there.
void TraeNombresHistoricos(VCMapObjeto *pCopia, VCMapCaja const &origen);
// Call this before a table is moved to the box destino. A box that inherits from destino may have another link with the
// name of a link to this table. The table's link then gets a new name, and references to it are updated.
void CedeNombresHistoricos(VCMapObjeto const *pTabla, VCMapCaja const &destino);
// Renames a link in the m_plurales of its box, because its table was renamed. Keeps the earlier name as well, for scripts
// and projects that weren't updated, so that no link of another box gets it.
void CambiaNombreHistorico(VCMapCajaDatos &caja, QString const &szAntes, QString const &szAhora);
bool EsNombreAnterior(QVariant const &indice);
void LlevaNombresHistoricos(VCIdentificadorRef const &antes, VCIdentificadorRef const &ahora);       // for a moved or renamed table
void SiguenNombresHistoricos(VCIdentificadorRef const &antes, VCMapObjeto const *pRenombrado);       // for a renamed table or index

void CrearHistoricosAlIndice(VCMapObjeto const *pIndice);
void CrearHistoricosEnLosMaestrosDe(VCMapObjeto const *pTabla);
void HeredarHistoricosTablaExtension(VCMapObjeto *pTabla);
void LimpiarHistoricos(VCMapObjeto *pTabla);
