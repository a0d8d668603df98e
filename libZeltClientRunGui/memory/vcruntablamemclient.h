#pragma once
#include "protocol/vcresultado.h"
#include "model/values/vcidentificadorprimario.h"
#include <QDateTime>
#include <QMap>
#include <QMutex>
#include <deque>
#include <functional>
#include <memory>
#include <vector>

class QWidget;
class VCEscrituraRegistro;
class VCIndiceMemoria;
class VCKeyArray;
class VCKeydirArray;
class VCMainSucursalRunData;
class VCMapObjeto;
class VCRegFileInfo;
class VCRegistro;
class VCTabladir;

// A table that lives in this program's memory, as long as its branch. It answers as a server would, with the same codes, but
// knows neither record locks nor transactions: what was written stays when one is undone. Positions are not given twice.
//
// Any thread. Writes to all such tables take turns (vcescrituramemoria.h). Readers wait for no trigger, which may be showing
// a message: as on a server, they see what has been stored so far.
class VCRunTablaMemClient
{
public:
    using Id = VCIdentificadorPrimario;

    VCRunTablaMemClient(VCMainSucursalRunData *pSucursal, VCMapObjeto const *pTabla);
    ~VCRunTablaMemClient();
    Q_DISABLE_COPY(VCRunTablaMemClient)

    bool LoadInfoTabla(VCRegFileInfo &info) const;
    void DeleteAllRegistros();                            // without triggers or masters; positions begin again at 1
    bool RegenerarIndicesTabla(bool bProgreso, QWidget *pParent);    // cancelled: false, and the indexes are whole
    bool RegenerarDatosTabla(bool, QWidget *) { return false; }      // there is no file

    // --- Records (…_registros.cpp). The transaction is for what lies on the server ---
    VCResultado LeerRegistro(VCRegistro *pRegistro) const;       // with the contents of its object fields
    VCResultado LockLeerRegistro(unsigned int nTransaccion, VCRegistro *pRegistro) const;
    VCResultado LoadCampoObjeto(VCRegistro *pRegistro, Id const &idCampo) const;
    VCResultado AgregarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro);
    VCResultado ModificarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro);
    VCResultado ModificarRegistroNoAsegurado(VCRegistro *pRegistro);        // only the fields that the caller has changed
    VCResultado BorrarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro);
    VCResultado BorrarRegistroSinDesactualizar(unsigned int nTransaccion, VCRegistro *pRegistro);
    bool ExisteEnIndicesClaveUnica(VCRegistro *pRegistro, QList<VCMapObjeto *> &indices);

    // --- Searches (…_busquedas.cpp), with the selectors and keys of VCAccesoDatos. Lists are emptied first; an unknown index or
    //     field answers false ---
    unsigned int BusKeyCual(int nSelector, Id const &idIndice, char const *pClave, QByteArray *pHallada) const;
    VCResultado BusLeeCual(int nSelector, Id const &idIndice, char const *pClave, VCRegistro *pRegistro) const;
    VCResultado BusTdLimites(Id const &idIndice, char const *pDesde, char const *pHasta, VCTabladir &tabladir) const;
    bool BusTkLimites(Id const &idIndice, char const *pDesde, char const *pHasta, VCKeydirArray &claves) const;
    VCResultado BusTdPalabras(Id const &idIndice, QString const &szPalabras, bool bTodas, VCTabladir &tabladir) const;
    VCResultado BusTdTrozosPalabras(Id const &idIndice, QString const &szTrozos, VCTabladir &tabladir) const;
    bool BusKeyMulti(Id const &idIndice, VCKeyArray const &claves, VCTabladir &tabladir) const;      // true: all were found
    VCResultado BusKeyMultiLeerRegistros(VCRegistro *, Id const &idIndice, VCKeyArray const &claves, VCTabladir &tabladir,
                                  VCKeyArray &noHalladas) const;
    bool BusAll(VCTabladir &tabladir) const;
    bool BusCampoIgual(Id const &idCampo, QByteArray const &valor, VCTabladir &tabladir) const;
    bool BusCampoLimites(Id const &idCampo, QByteArray const &desde, QByteArray const &hasta, VCTabladir &tabladir) const;

private:
    friend class VCEscrituraMemoria;

    // What a position holds. Its entries are kept as they were filed: formulas may give others next time.
    struct Hueco {
        QByteArray buffer;                                // null: no record
        QByteArray entradas;                              // each behind the number of its index, in two bytes
        QByteArray guia;                                  // one of them: that of the code which the record is about to get
        QMap<int, QByteArray> contenidos;                 // by field
    };

    // --- For whoever has the turn to write ---
    unsigned int GetSiguiente() const { return unsigned(m_huecos.size()) + 1; }
    Hueco CreaHueco(VCRegistro &registro);                // which gets the references of its new contents
    void TomaContenido(VCRegistro &registro, int nCampo, Hueco &hueco);
    QByteArray CalculaEntradas(VCRegistro &registro, int nSolo = -1) const;      // of one index, or of all
    Hueco ConGuia(Hueco hueco, VCRegistro &registro) const;          // found by that record's code, too
    Hueco Pon(unsigned int nPosicion, Hueco hueco);       // answers what was there
    void Indexa(QByteArray const &entradas, void (VCIndiceMemoria::*pCambia)(char const *));

    Hueco const *GetHueco(unsigned int nPosicion) const;  // null without a record; under the lock, or in the turn
    VCResultado Escribe(unsigned int nTransaccion, VCRegistro *pRegistro, std::function<unsigned short(VCEscrituraRegistro &)> const &escribe);
    unsigned int Busca(int nSelector, int nIndice, QByteArray const &clave, QByteArray *pHallada) const;
    template <typename Busqueda> VCResultado EnIndice(Id const &idIndice, Busqueda busca) const;

    VCMainSucursalRunData *const m_pSucursal;             // not owned, as the next one
    VCMapObjeto const *const m_pTabla;
    const QDateTime m_dtCreacion = QDateTime::currentDateTime();
    QList<int> m_camposObjeto;
    quint32 m_nContenidos = 0;                            // stored so far

    mutable QMutex m_mutex;                               // guards what follows; nothing else runs under it
    std::deque<Hueco> m_huecos;                           // by position, from 1
    std::vector<std::unique_ptr<VCIndiceMemoria>> m_indices;         // by their place in the table
    QDateTime m_dtCambio = m_dtCreacion;                  // of the last deletion
};
