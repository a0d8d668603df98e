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

// A table in this program's memory. It exists as long as its branch. It returns the same codes as a server, but has neither
// record locks nor transactions: a rollback doesn't undo its changes. Record numbers aren't used twice.
//
// Any thread can use it. Only one thread at a time can write to tables in memory (vcescrituramemoria.h). Reading doesn't
// wait for triggers, which may be showing a message: as on a server, it returns what has been stored so far.
class VCRunTablaMemClient
{
public:
    using Id = VCIdentificadorPrimario;

    VCRunTablaMemClient(VCMainSucursalRunData *pSucursal, VCMapObjeto const *pTabla);
    ~VCRunTablaMemClient();
    Q_DISABLE_COPY(VCRunTablaMemClient)

    bool LoadInfoTabla(VCRegFileInfo &info) const;
    void DeleteAllRegistros();                            // without triggers and masters; record numbers begin at 1 again
    bool RegenerarIndicesTabla(bool bProgreso, QWidget *pParent);    // false: cancelled; the indexes are still complete
    bool RegenerarDatosTabla(bool, QWidget *) { return false; }      // there is no file to rebuild

    // --- Records (…_registros.cpp). nTransaccion is used for changes on the server ---
    VCResultado LeerRegistro(VCRegistro *pRegistro) const;       // with the contents of its object fields
    VCResultado LockLeerRegistro(unsigned int nTransaccion, VCRegistro *pRegistro) const;
    VCResultado LoadCampoObjeto(VCRegistro *pRegistro, Id const &idCampo) const;
    VCResultado AgregarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro);
    VCResultado ModificarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro);
    VCResultado ModificarRegistroNoAsegurado(VCRegistro *pRegistro);        // only the fields that the caller has changed
    VCResultado BorrarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro);
    VCResultado BorrarRegistroSinDesactualizar(unsigned int nTransaccion, VCRegistro *pRegistro);
    bool ExisteEnIndicesClaveUnica(VCRegistro *pRegistro, QList<VCMapObjeto *> &indices);

    // --- Searches (…_busquedas.cpp), with the selectors and keys of VCAccesoDatos. Lists are emptied first. Unknown indexes
    //     and fields return false ---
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

    // The data for a record number. The index entries are stored, too, because formulas may compute other ones later.
    struct Hueco {
        QByteArray buffer;                                // null: no record
        QByteArray entradas;                              // each follows the number of its index (two bytes)
        QByteArray guia;                                  // the part of entradas for the code that a new record will get
        QMap<int, QByteArray> contenidos;                 // by number of the object field
    };

    // --- Only for the thread that has the Turno ---
    unsigned int GetSiguiente() const { return unsigned(m_huecos.size()) + 1; }
    Hueco CreaHueco(VCRegistro &registro);                // registro gets the references of its new contents
    void TomaContenido(VCRegistro &registro, int nCampo, Hueco &hueco);
    QByteArray CalculaEntradas(VCRegistro &registro, int nSolo = -1) const;      // nSolo: only for this index
    Hueco ConGuia(Hueco hueco, VCRegistro &registro) const;          // adds the key of registro's code
    Hueco Pon(unsigned int nPosicion, Hueco hueco);       // returns what was there before
    void Indexa(QByteArray const &entradas, void (VCIndiceMemoria::*pCambia)(char const *));

    Hueco const *GetHueco(unsigned int nPosicion) const;  // null: no record. Needs the lock or the Turno
    VCResultado Escribe(unsigned int nTransaccion, VCRegistro *pRegistro, std::function<unsigned short(VCEscrituraRegistro &)> const &escribe);
    unsigned int Busca(int nSelector, int nIndice, QByteArray const &clave, QByteArray *pHallada) const;
    template <typename Busqueda> VCResultado EnIndice(Id const &idIndice, Busqueda busca) const;

    VCMainSucursalRunData *const m_pSucursal;             // not owned, like the next one
    VCMapObjeto const *const m_pTabla;
    const QDateTime m_dtCreacion = QDateTime::currentDateTime();
    QList<int> m_camposObjeto;
    quint32 m_nContenidos = 0;                            // number of contents stored so far

    mutable QMutex m_mutex;                               // guards what follows; no trigger runs while it is locked
    std::deque<Hueco> m_huecos;                           // by record number, from 1
    std::vector<std::unique_ptr<VCIndiceMemoria>> m_indices;         // by their place in the table
    QDateTime m_dtCambio = m_dtCreacion;                  // time of the last deletion
};
