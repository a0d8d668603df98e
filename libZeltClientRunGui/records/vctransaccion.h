#pragma once
#include <QPointer>
#include <QString>
#include <memory>

class VCMainSucursalRun;

// A transaction of the server as controls, dialogs and processors share it. A copy joins it: it writes under the same
// number and hears when it ends, but only the one that opened it commits or undoes it, once its outermost level ends.
class VCTransaccion
{
public:
    VCTransaccion() = default;
    VCTransaccion(VCTransaccion const &otra) : m_pEstado(otra.m_pEstado) {}
    VCTransaccion &operator=(VCTransaccion const &otra);
    explicit VCTransaccion(unsigned int nNumero);        // joins one that is known by its number only
    ~VCTransaccion();                                    // what it opened and nobody ended is undone

    unsigned int GetNumero() const { return m_pEstado ? m_pEstado->nNumero : 0; }     // 0: none, or ended
    bool EstaAbierta() const { return GetNumero() != 0; }
    bool EsPropia() const { return m_nNiveles > 0 && EstaAbierta(); }
    bool EstaDeshecha() const { return m_pEstado && m_pEstado->bDeshecha; }           // its work is lost
    bool HaPerdidoCambios() const { return m_pEstado && m_pEstado->bConCambios; }     // there was some, when the server undid it
    unsigned int GetPerdida() const { return m_pEstado ? m_pEstado->nPerdida : 0; }   // its number then: the server takes no more writes in it

    bool Inicia(VCMainSucursalRun *pSucursal, QString const &szNombre);   // one level more; joins an open one
    bool Finaliza();                                     // false: all of it is undone. A joined one goes on
    bool Aborta(bool bConFicheros = true);               // whatever the level; of a joined one nothing. Files: as in VCProcesador
    void Deshecha();                                     // by the server, which everybody who shares it then knows

private:
    struct Estado {
        unsigned int nNumero = 0;
        QString szNombre;
        QPointer<VCMainSucursalRun> pSucursal;           // once it is gone, so is the transaction
        bool bDeshecha = false;
        bool bConCambios = false;
        unsigned int nPerdida = 0;
    };
    std::shared_ptr<Estado> m_pEstado;
    int m_nNiveles = 0;                                  // of the one who opened it; 0 for who joined
};
