#pragma once
#include "model/vcmapobjeto.h"
#include <QPointer>
#include <vector>

// How views, models and editors keep a map object beyond a call. An undo deletes all children of its object and makes them
// anew, and so does the deriving of plural links: this pointer then goes over to the object that has taken the place of
// its own, before anybody is told. It is null once the object is gone for good. GUI thread only.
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

    // Lives while sub-objects are made anew: notes the place of every kept one, and at its end finds those that died.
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
    QPointer<VCMapObjeto> m_pPrincipal;                  // these two only during a Relevo
    std::vector<Paso> m_pasos;                           // from the object up to m_pPrincipal
    VCObjetoVivo *m_pAnterior = nullptr;                 // all of them are in one chain
    VCObjetoVivo *m_pSiguiente;
};
