#pragma once
#include "model/vcmapobjeto.h"
#include <QPointer>
#include <vector>

// Pointer to a map object for views, models and editors, which keep it for longer than one call. An undo deletes all
// sub-objects and creates them again, and so does an update of the plural links. This pointer then changes to the new
// object with the same identifiers, before any view is notified. Null once the object is deleted for good. GUI thread only.
class VCObjetoVivo
{
public:
    VCObjetoVivo(VCMapObjeto const *pObjeto = nullptr);
    VCObjetoVivo(VCObjetoVivo const &otro) : VCObjetoVivo(otro.Get()) {}
    ~VCObjetoVivo();
    VCObjetoVivo &operator=(VCObjetoVivo const &otro) { return *this = otro.Get(); }
    VCObjetoVivo &operator=(VCMapObjeto const *pObjeto);

    VCMapObjeto *Get() const { return m_pObjeto; }
    operator VCMapObjeto *() const { return m_pObjeto; }
    VCMapObjeto *operator->() const { return m_pObjeto; }

    // Exists while sub-objects are deleted and created again. The constructor notes the path of each object that a
    // VCObjetoVivo points to; the destructor uses these paths to find the new objects.
    class Relevo
    {
    public:
        Relevo();
        ~Relevo();

    private:
        Q_DISABLE_COPY(Relevo)
    };

private:
    struct Paso
    {
        EMITipoMapObjeto eTipo;
        VCIdentificadorPrimario id;
    };
    void AnotaLugar();
    void BuscaEnLugar();

    QPointer<VCMapObjeto> m_pObjeto;
    QPointer<VCMapObjeto> m_pPrincipal;                  // these two are only used during a Relevo
    std::vector<Paso> m_pasos;                           // path from the object up to m_pPrincipal
    VCObjetoVivo *m_pAnterior = nullptr;                 // all VCObjetoVivo form one linked list
    VCObjetoVivo *m_pSiguiente;
};
