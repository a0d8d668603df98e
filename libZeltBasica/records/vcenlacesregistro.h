#pragma once
#include "model/values/vcdecimal.h"
#include "records/vcreglasregistro.h"
#include <QMap>
#include <functional>
#include <memory>

class VCAccesoDatos;
class VCIdentificadorRef;

// Access to the stored records of one table, and to the tables that are linked to it. The
// server and tables in memory implement it.
class VCTablaGuardada : public VCClavesGuardadas
{
public:
    using Ptr = std::shared_ptr<VCTablaGuardada>;

    virtual VCMapObjeto const *GetMapTabla() const = 0;
    virtual bool Lee(VCRegistro &registro, bool bBloquea) = 0;           // reads by record number; bBloquea: also locks the record
    virtual void Modifica(VCRegistro &registro) = 0;                     // a full write, with triggers and totals
    virtual void Traslada(VCRegistro &registro) = 0;                     // only the code or master of its master has changed
    virtual void Borra(unsigned int nPosicion, bool bActualiza) = 0;     // doesn't delete a record that others point to
    virtual QList<unsigned int> GetFichasParte(int nIndice, QByteArray const &comienzo) = 0;      // whose keys begin with comienzo
    virtual Ptr GetEnlazada(VCIdentificadorRef const &idTabla) = 0;      // null if the table isn't available
    virtual QList<Ptr> GetPlurales(VCIdentificadorRef const &idTabla) = 0;       // several instances can have this table
    bool QuedanExtensiones(VCRegistro &registro) override;

    // --- for VCEscrituraRegistro ---
    // Stores the record with its keys and its changed contents. Record number 0: a new record, which gets its number here.
    // Otherwise the old buffer must be that of the stored record.
    virtual void Guarda(VCRegistro &registro) = 0;
    virtual void Quita(VCRegistro const &registro) = 0;
    // Adds the key for the record's new code. So the record can already be found by this code before it is stored.
    virtual void GuiaCodigo(VCRegistro &registro) = 0;
    // Call this before running a trigger. Returns the trigger's access to data, and its transaction.
    virtual VCAccesoDatos &PreparaTrigger(unsigned int &nTransaccion) = 0;
    // Runs reads, locks and checks whose results must still be valid when the record is stored afterwards. paso must not
    // write: a table that has to wait for another transaction runs it again.
    virtual unsigned short Paso(std::function<unsigned short()> const &paso) { return paso(); }
};

// Updates the records that are linked to a record when it is written: its masters, and the details that point to it. The
// record's old buffer must be that of the stored record.
class VCEnlacesRegistro
{
public:
    enum EOperacion { Alta, Baja, Modificacion, Traslado };          // Traslado: its master gets another code or master

    explicit VCEnlacesRegistro(VCTablaGuardada &tabla);

    // Returns the master that a field points to; null if none is found.
    std::unique_ptr<VCRegistro> GetMaestro(VCRegistro const &registro, int nCampo, bool bBloquea, VCTablaGuardada::Ptr *ppTabla = nullptr);
    // Updates the totals and other values that masters store. Refuses the write if a total doesn't fit into its field,
    // unless the write only takes back what the record had added.
    [[nodiscard]] unsigned short ActualizaMaestros(EOperacion eOperacion, VCRegistro &registro);
    // Finds the masters before a trigger can change their codes. ActualizaMaestros() needs them afterwards.
    void RecuerdaMaestros(VCRegistro &registro);
    bool TienePlurales(VCRegistro &registro);
    // Changes the details that point to the record to its new code, before the record itself is stored with it. Meanwhile
    // triggers find the record by the old code and by the new one.
    void TrasladaPlurales(VCRegistro &registro);
    bool TieneExtensiones(VCRegistro &registro);          // also for a code that no stored record has
    void BorraExtensiones(VCRegistro &registro, bool bActualiza) { BorraExtensiones(GetExtensiones(), registro, bActualiza); }

private:
    struct Total
    {
        VCDecimal nValor;
        VCDecimal nQuitado, nPuesto;                      // subtracted and added for this record
    };
    using Totales = QMap<int, Total>;                     // by number of the master's field
    struct Enlace
    {
        VCTablaGuardada::Ptr pTabla;
        int nIndice;                                      // index whose keys begin with the code
    };

    bool HaCambiado(VCRegistro const &registro, VCMapObjeto const *pCampo, int nNivel = 0) const;
    bool HaCambiadoMaestro(VCRegistro const &registro, int nCampo) const;
    bool HaPasadoAOtroMaestro(VCRegistro &registro, int nCampo);
    bool AfectaCambio(VCRegistro const &registro, VCMapObjeto const *pActualizacion) const;
    void Aplica(VCMapObjeto const *pActualizacion, bool bQuita, VCRegistro &registro, VCRegistro &maestro, Totales &totales);
    [[nodiscard]] static unsigned short PonTotales(Totales const &totales, VCRegistro &maestro);
    QList<Enlace> GetPlurales() const;
    QList<Enlace> GetExtensiones() const;
    void BorraExtensiones(QList<Enlace> const &extensiones, VCRegistro &registro, bool bActualiza);
    template <typename Toma> bool Recorre(QList<Enlace> const &enlaces, VCRegistro &registro, Toma toma);      // until toma() is true
    bool Bloquea(VCTablaGuardada &tabla, unsigned int nFicha, VCRegistro &registro);
    bool Traslada(VCTablaGuardada &tabla, unsigned int nFicha, VCRegistro &viejo, VCRegistro &registro);       // false: no change

    VCTablaGuardada &m_tabla;
    VCMapObjeto const *m_pTabla;
    QMap<QPair<int, QByteArray>, unsigned int> m_maestros;           // record numbers found so far, by field and key
};
