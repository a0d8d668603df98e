/*
 * Offers calls to read, write and search a table that has no records. The inline methods drop the
 * arguments that can't matter here and pass on to a few others: LeerRegistro() for reads,
 * Rechaza() for writes, Busca() for searches by index and BusAll() for searches by field.
 */
#pragma once
#include "model/values/vcidentificadorprimario.h"
#include <QDateTime>
#include <QList>

class QWidget;
class VCKeyArray;
class VCKeydirArray;
class VCMainSucursalRunData;
class VCMapObjeto;
class VCRegFileInfo;
class VCRegistro;
class VCTabladir;

// A table that lives in this program's memory. It takes no records yet: searches find nothing, writes are refused.
class VCRunTablaMemClient
{
public:
    using Id = VCIdentificadorPrimario;

    // Both pointers are kept, so the branch and the table's map must outlive this object.
    VCRunTablaMemClient(VCMainSucursalRunData *pSucursal, VCMapObjeto const *pTabla);

    bool LoadInfoTabla(VCRegFileInfo &info) const;
    // There is nothing to rebuild, so both rebuild methods report success at once.
    bool RegenerarIndicesTabla(bool, QWidget *) { return true; }
    bool RegenerarDatosTabla(bool, QWidget *) { return true; }
    bool LeerRegistro(VCRegistro *pRegistro) const;
    // Takes no lock, because there is no record to protect. It fails just as a plain read does.
    bool LockLeerRegistro(unsigned int, VCRegistro *pRegistro) const { return LeerRegistro(pRegistro); }
    bool AgregarRegistro(unsigned int, VCRegistro *pRegistro) { return Rechaza(pRegistro); }
    bool ModificarRegistro(unsigned int, VCRegistro *pRegistro) { return Rechaza(pRegistro); }
    bool ModificarRegistroNoAsegurado(VCRegistro *pRegistro) { return Rechaza(pRegistro); }
    bool BorrarRegistro(unsigned int, VCRegistro *pRegistro) { return Rechaza(pRegistro); }
    bool BorrarRegistroSinDesactualizar(unsigned int, VCRegistro *pRegistro) { return Rechaza(pRegistro); }
    bool LoadCampoObjeto(VCRegistro *, Id const &) const { return false; }
    // False means that no unique key is taken. The list is left as it was.
    bool ExisteEnIndicesClaveUnica(VCRegistro *, QList<VCMapObjeto *> &) const { return false; }

    // Returns 0 and doesn't write to the QByteArray.
    unsigned int BusKeyCual(int, Id const &, char const *, QByteArray *) const { return 0; }
    bool BusLeeCual(int, Id const &, char const *, VCRegistro *pRegistro) const { return LeerRegistro(pRegistro); }
    // The limits are ignored: an existing index gives true and an empty list for any range.
    bool BusTdLimites(Id const &idIndice, char const *, char const *, VCTabladir &tabladir) const { return Busca(idIndice, tabladir); }
    bool BusTkLimites(Id const &idIndice, char const *, char const *, VCKeydirArray &claves) const;
    bool BusTdPalabras(Id const &idIndice, QString const &, bool, VCTabladir &tabladir) const { return Busca(idIndice, tabladir); }
    bool BusTdTrozosPalabras(Id const &idIndice, QString const &, VCTabladir &tabladir) const { return Busca(idIndice, tabladir); }
    bool BusKeyMulti(Id const &, VCKeyArray const &claves, VCTabladir &tabladir) const;
    bool BusKeyMultiLeerRegistros(VCRegistro *, Id const &, VCKeyArray const &claves, VCTabladir &tabladir, VCKeyArray &noHalladas) const;
    bool BusAll(VCTabladir &tabladir) const;
    // A search by field needs no index, so unlike Busca() it succeeds for any identifier.
    bool BusCampoIgual(Id const &, QByteArray const &, VCTabladir &tabladir) const { return BusAll(tabladir); }
    bool BusCampoLimites(Id const &, QByteArray const &, QByteArray const &, VCTabladir &tabladir) const { return BusAll(tabladir); }

private:
    static bool Rechaza(VCRegistro *pRegistro);
    bool Busca(Id const &idIndice, VCTabladir &tabladir) const;

    VCMainSucursalRunData *m_pSucursal;                  // not owned
    VCMapObjeto const *m_pTabla;                         // not owned
    // Fixed when the object is constructed. LoadInfoTabla() reports it as the time of both
    // creation and modification.
    QDateTime m_dtCreacion = QDateTime::currentDateTime();
};
