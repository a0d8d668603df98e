#pragma once
#include "model/emitipomapobjeto.h"
#include "model/values/vcidentificadorprimario.h"
#include "model/vcobjeto.h"
#include <QList>
#include <QMap>

class VCEnumList;
class VCIdentificadorRef;
class VCMapObjeto;
enum class EMIOrigenDeDatos : qint8;

// Base of boxes and map objects: owns its child objects, for each kind in an index by identifier (the sub-box) and,
// for kinds kept in physical order, also in a list in that order (the sub-list).
class VCContenedorMapObjetos : public VCObjeto
{
    Q_OBJECT
public:
    enum ETipo : quint8 { Caja, MapObjeto };
    using Subcaja = QMap<VCIdentificadorPrimario, VCMapObjeto *>;
    using Sublista = QList<VCMapObjeto *>;
    static constexpr int NivelesMaximos = 500;            // of nested objects that an image may hold

    explicit VCContenedorMapObjetos(ETipo eTipo);
    VCContenedorMapObjetos(VCContenedorMapObjetos const &);
    ~VCContenedorMapObjetos() override;
    using VCObjeto::operator=;
    VCContenedorMapObjetos &operator=(VCContenedorMapObjetos const &);
    bool operator==(VCContenedorMapObjetos const &) const;

    ETipo GetTipoContenedor() const { return m_eTipoContenedor; }
    bool IsModified() const { return m_bModified; }

    bool LoadBinary(QDataStream &) override;
    void SaveBinary(QDataStream &) const override;
    void SaveBinaryEspecial(QDataStream &, QList<EMITipoMapObjeto> &) const;    // these kinds only, at this level
    // False when a kind has more children than an image can count; szError then names it.
    bool CabeEnImagen(QString &szError) const;

    virtual bool EsTipoValidoParaContenerlo(EMITipoMapObjeto) = 0;
    virtual VCMapObjeto *LoadBinaryNewObjeto(EMITipoMapObjeto, QDataStream &);
    virtual void SetModified() const;
    virtual VCMapObjeto *NewObjeto(EMITipoMapObjeto);
    virtual VCMapObjeto *InsertNewObjeto(EMITipoMapObjeto, int nPosicion);
    virtual bool onAseguraNewID(VCMapObjeto *, VCIdentificadorPrimario &, bool bNumerar);
    virtual bool onPreChangeID(VCMapObjeto *, VCIdentificadorPrimario const &);
    virtual void onPreDestroyObjeto(VCMapObjeto *);
    virtual bool HayBreakPoints() const;
    virtual bool RemoveAllBreakPoints();

    // Every mutator asks first: throws "not locked" before anything changes when the box may not be changed.
    virtual void AseguraModificable() const {}

    VCMapObjeto *NewObjetoAuto(EMITipoMapObjeto);         // derived by the system: never stored, never marks the box
    void SetUnModified() const;                           // the whole tree below, this container last

    bool HaySubcaja(EMITipoMapObjeto) const;
    Subcaja *GetSubcaja(EMITipoMapObjeto);                // null when the kind has no entry
    Subcaja const *GetSubcaja(EMITipoMapObjeto) const;
    Subcaja *CrearSubcaja(EMITipoMapObjeto);
    bool HaySublista(EMITipoMapObjeto) const;
    Sublista *GetSublista(EMITipoMapObjeto);
    Sublista const *GetSublista(EMITipoMapObjeto) const;
    Sublista *CrearSublista(EMITipoMapObjeto);
    QList<VCMapObjeto *> HijosEnOrden(EMITipoMapObjeto) const;     // in physical order where the kind has one, else by identifier
    int GetNumeroObjetos(EMITipoMapObjeto) const;
    bool Caben(EMITipoMapObjeto, int nMas) const;         // are there identifiers for so many more?

    VCMapObjeto *GetObjeto(EMITipoMapObjeto, VCIdentificadorPrimario const &) const;
    int LocalizaIdObjeto(EMITipoMapObjeto, VCIdentificadorPrimario const &) const;
    int LocalizaObjeto(VCMapObjeto const *) const;
    void MoverObjeto(EMITipoMapObjeto, int nDesde, int nHasta);
    void MoverObjeto(VCMapObjeto const *, int nHasta);

    bool DeleteObjeto(VCMapObjeto *);
    bool DeleteObjeto(EMITipoMapObjeto, VCIdentificadorPrimario const &);
    void DeleteAllObjetos();
    void DeleteAllObjetos(EMITipoMapObjeto);

    // These append to their list. The forms that fill choices lead with "none" when bNinguno is set.
    void GetObjetos(EMITipoMapObjeto, QList<VCMapObjeto const *> &) const;
    void GetObjetos(EMITipoMapObjeto, VCIdentificadorRef const &tabla, QList<VCMapObjeto const *> &) const;
    void GetIDObjetos(EMITipoMapObjeto, QList<VCIdentificadorPrimario> &) const;
    void GetIDObjetos(EMITipoMapObjeto, VCIdentificadorRef const &tabla, QList<VCIdentificadorPrimario> &) const;
    void GetObjetosSegunOrigen(EMITipoMapObjeto, EMIOrigenDeDatos, VCIdentificadorRef const &, QList<VCMapObjeto const *> &) const;
    void GetObjetosSegunOrigen(EMIOrigenDeDatos, VCIdentificadorRef const &, QList<VCMapObjeto const *> &) const;
    void GetObjetosSegunDestino(EMITipoMapObjeto, EMIOrigenDeDatos, VCIdentificadorRef const &, QList<VCMapObjeto const *> &) const;
    void GetObjetosSegunDestino(EMIOrigenDeDatos, VCIdentificadorRef const &, QList<VCMapObjeto const *> &) const;
    void GetObjetos(EMITipoMapObjeto, VCEnumList &, bool bNinguno) const;
    void GetObjetos(EMITipoMapObjeto, VCIdentificadorRef const &tabla, VCEnumList &, bool bNinguno) const;
    void GetIDObjetos(EMITipoMapObjeto, VCEnumList &, bool bNinguno) const;
    void GetIDObjetos(EMITipoMapObjeto, VCIdentificadorRef const &tabla, VCEnumList &, bool bNinguno) const;
    void GetObjetosSegunOrigen(EMITipoMapObjeto, EMIOrigenDeDatos, VCIdentificadorRef const &, VCEnumList &, bool bNinguno) const;
    void GetObjetosSegunOrigen(EMIOrigenDeDatos, VCIdentificadorRef const &, VCEnumList &, bool bNinguno) const;
    void GetObjetosSegunDestino(EMITipoMapObjeto, EMIOrigenDeDatos, VCIdentificadorRef const &, VCEnumList &, bool bNinguno) const;
    void GetObjetosSegunDestino(EMIOrigenDeDatos, VCIdentificadorRef const &, VCEnumList &, bool bNinguno) const;

signals:
    void modifiedStateChanged() const;

protected:
    // For the destructors of derived classes: the children go while their parent is still whole.
    void DestruyeHijos();
    void CopiaHijos(VCContenedorMapObjetos const &);      // for their copy constructors

private:
    struct Hijos
    {
        Subcaja subcaja;
        Sublista sublista;
        bool bSublista = false;
        int nNumeroLibre = 0;                             // no default identifier numbered below this one is free
    };
    Hijos *GetHijos(EMITipoMapObjeto) const;
    Hijos *CreaHijos(EMITipoMapObjeto);
    VCMapObjeto *Construye(EMITipoMapObjeto);
    VCMapObjeto *Private_NewObjeto(EMITipoMapObjeto, int nPosicion, bool bInit);
    void CambianHijos() const;
    void Inserta(VCMapObjeto *, int nPosicion);
    void DaIdentificadorLibre(Hijos &, VCMapObjeto *);
    static void LiberaNumero(Hijos &, VCMapObjeto const *);
    void SaveBinaryTipos(QDataStream &, QList<EMITipoMapObjeto> const *pTipos) const;
    template <typename Acepta> void Recoge(EMITipoMapObjeto, QList<VCMapObjeto const *> &, Acepta) const;

    QMap<EMITipoMapObjeto, Hijos *> m_hijos;              // owned
    ETipo m_eTipoContenedor;                              // the small ones last: derived classes use what is left
    mutable bool m_bModified = false;
};
