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

// Base of boxes and map objects. Owns the child objects: for each kind a map by identifier (Subcaja) and, if the kind has a
// physical order, also a list in that order (Sublista).
class VCContenedorMapObjetos : public VCObjeto
{
    Q_OBJECT
public:
    enum ETipo : quint8 { Caja, MapObjeto };
    using Subcaja = QMap<VCIdentificadorPrimario, VCMapObjeto *>;
    using Sublista = QList<VCMapObjeto *>;
    static constexpr int NivelesMaximos = 500;            // maximum depth of nested objects that LoadBinary() accepts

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
    void SaveBinaryEspecial(QDataStream &, QList<EMITipoMapObjeto> &) const;    // only children of these kinds, with all below them
    // False: an object has more children of one kind than the binary format can count. szError names the kind.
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

    // Functions that change an object call this first. Throws "not locked" if the box may not be changed.
    virtual void AseguraModificable() const {}

    VCMapObjeto *NewObjetoAuto(EMITipoMapObjeto);         // created by the system: not saved, doesn't mark the box as modified
    void SetUnModified() const;                           // also all objects below

    bool HaySubcaja(EMITipoMapObjeto) const;
    Subcaja *GetSubcaja(EMITipoMapObjeto);                // null or empty if there are no such children
    Subcaja const *GetSubcaja(EMITipoMapObjeto) const;
    Subcaja *CrearSubcaja(EMITipoMapObjeto);
    bool HaySublista(EMITipoMapObjeto) const;
    Sublista *GetSublista(EMITipoMapObjeto);
    Sublista const *GetSublista(EMITipoMapObjeto) const;
    Sublista *CrearSublista(EMITipoMapObjeto);
    QList<VCMapObjeto *> HijosEnOrden(EMITipoMapObjeto) const;     // in physical order where the kind has one, else by identifier
    int GetNumeroObjetos(EMITipoMapObjeto) const;
    bool Caben(EMITipoMapObjeto, int nMas) const;         // false: nMas more would exceed the kind's maximum

    VCMapObjeto *GetObjeto(EMITipoMapObjeto, VCIdentificadorPrimario const &) const;
    int LocalizaIdObjeto(EMITipoMapObjeto, VCIdentificadorPrimario const &) const;
    int LocalizaObjeto(VCMapObjeto const *) const;
    void MoverObjeto(EMITipoMapObjeto, int nDesde, int nHasta);
    void MoverObjeto(VCMapObjeto const *, int nHasta);

    bool DeleteObjeto(VCMapObjeto *);
    bool DeleteObjeto(EMITipoMapObjeto, VCIdentificadorPrimario const &);
    void DeleteAllObjetos();
    void DeleteAllObjetos(EMITipoMapObjeto);

    // These append to the list. If it is a VCEnumList, bNinguno adds the choice "none" before the objects.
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
    // Destructors of derived classes call this, so that the children are deleted while their parent is still complete.
    void DestruyeHijos();
    void CopiaHijos(VCContenedorMapObjetos const &);      // for their copy constructors

private:
    struct Hijos
    {
        Subcaja subcaja;
        Sublista sublista;
        bool bSublista = false;
        int nNumeroLibre = 0;                             // the search for a free number continues after this one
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
    ETipo m_eTipoContenedor;                              // small members last: derived classes use the padding
    mutable bool m_bModified = false;
};
