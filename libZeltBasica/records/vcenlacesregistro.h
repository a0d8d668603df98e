#pragma once
#include "model/values/vcdecimal.h"
#include "records/vcreglasregistro.h"
#include <QMap>
#include <functional>
#include <memory>

class VCAccesoDatos;
class VCIdentificadorRef;

// One table with its stored records, and the way from there to others. The server and tables in memory fill it in.
class VCTablaGuardada : public VCClavesGuardadas
{
public:
    using Ptr = std::shared_ptr<VCTablaGuardada>;

    virtual VCMapObjeto const *GetMapTabla() const = 0;
    virtual bool Lee(VCRegistro &registro, bool bBloquea) = 0;           // by its position; locked until the write is over
    virtual void Modifica(VCRegistro &registro) = 0;                     // with all that a change brings about
    virtual void Traslada(VCRegistro &registro) = 0;                     // as it is: only the code of its master has changed
    virtual void Borra(unsigned int nPosicion, bool bActualiza) = 0;     // unless others still point to it
    virtual QList<unsigned int> GetFichasParte(int nIndice, QByteArray const &comienzo) = 0;      // whose keys begin so
    virtual Ptr GetEnlazada(VCIdentificadorRef const &idTabla) = 0;      // null when nobody runs it
    virtual QList<Ptr> GetPlurales(VCIdentificadorRef const &idTabla) = 0;       // it may run in several places
    bool QuedanExtensiones(VCRegistro &registro) override;

    // --- for VCEscrituraRegistro ---
    // With its keys and its changed contents. Position 0 is a new one, which gets its own; else the old buffer is the stored one.
    virtual void Guarda(VCRegistro &registro) = 0;
    virtual void Quita(VCRegistro const &registro) = 0;
    // Until the record is stored its new code leads to it, too.
    virtual void GuiaCodigo(VCRegistro &registro) = 0;
    // A trigger is about to run: where, and in which transaction.
    virtual VCAccesoDatos &PreparaTrigger(unsigned int &nTransaccion) = 0;
    // Around reads, locks and checks that hold together with the storing after them. They write nothing, so a table that must
    // wait for somebody may run them again.
    virtual unsigned short Paso(std::function<unsigned short()> const &paso) { return paso(); }
};

// What the writing of a record does to the records that it points to and to those that point to it. The record's old
// buffer is the stored one.
class VCEnlacesRegistro
{
public:
    enum EOperacion { Alta, Baja, Modificacion, Traslado };          // the last one: with a master that gets another code or master

    explicit VCEnlacesRegistro(VCTablaGuardada &tabla);

    // The record that a field leads to; null without one.
    std::unique_ptr<VCRegistro> GetMaestro(VCRegistro const &registro, int nCampo, bool bBloquea, VCTablaGuardada::Ptr *ppTabla = nullptr);
    // The totals and values that masters keep. A total without room in its field refuses the write, unless that only takes back
    // what the record had added.
    [[nodiscard]] unsigned short ActualizaMaestros(EOperacion eOperacion, VCRegistro &registro);
    void RecuerdaMaestros(VCRegistro &registro);          // a trigger may give them other codes before their totals are due
    bool TienePlurales(VCRegistro &registro);
    // To its new code, which isn't stored yet: their triggers find it by the old one and by the new one.
    void TrasladaPlurales(VCRegistro &registro);
    bool TieneExtensiones(VCRegistro &registro);          // that extend the one with its code, be there one or not
    void BorraExtensiones(VCRegistro &registro, bool bActualiza) { BorraExtensiones(GetExtensiones(), registro, bActualiza); }

private:
    struct Total
    {
        VCDecimal nValor;
        VCDecimal nQuitado, nPuesto;                      // by this record
    };
    using Totales = QMap<int, Total>;                     // by the master's fields
    struct Enlace
    {
        VCTablaGuardada::Ptr pTabla;
        int nIndice;                                      // whose keys begin with the code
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
    template <typename Toma> bool Recorre(QList<Enlace> const &enlaces, VCRegistro &registro, Toma toma);      // until toma says so
    bool Bloquea(VCTablaGuardada &tabla, unsigned int nFicha, VCRegistro &registro);
    bool Traslada(VCTablaGuardada &tabla, unsigned int nFicha, VCRegistro &viejo, VCRegistro &registro);       // false: it hadn't that code

    VCTablaGuardada &m_tabla;
    VCMapObjeto const *m_pTabla;
    QMap<QPair<int, QByteArray>, unsigned int> m_maestros;           // found so far, by field and key
};
