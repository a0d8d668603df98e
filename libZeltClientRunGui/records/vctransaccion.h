#pragma once
#include <QPointer>
#include <QString>
#include <memory>

class VCMainSucursalRun;

// A transaction of the server that controls, dialogs and processors share. A copy joins it: it uses the same
// number, and is informed of the end. Only the object that has opened the transaction can commit it, at the
// end of its outermost level, or roll it back.
class VCTransaccion
{
public:
    VCTransaccion() = default;
    VCTransaccion(VCTransaccion const &otra) : m_pEstado(otra.m_pEstado) {}
    VCTransaccion &operator=(VCTransaccion const &otra);
    explicit VCTransaccion(unsigned int nNumero);        // joins a transaction of which only the number is known
    ~VCTransaccion();                                    // rolls back its own transaction if it is still open

    unsigned int GetNumero() const { return m_pEstado ? m_pEstado->nNumero : 0; }     // 0: none, or ended
    bool EstaAbierta() const { return GetNumero() != 0; }
    bool EsPropia() const { return m_nNiveles > 0 && EstaAbierta(); }
    bool EstaDeshecha() const { return m_pEstado && m_pEstado->bDeshecha; }           // true: it was rolled back
    bool HaPerdidoCambios() const { return m_pEstado && m_pEstado->bConCambios; }     // true: the server has rolled back changes
    unsigned int GetPerdida() const { return m_pEstado ? m_pEstado->nPerdida : 0; }   // its number, if the server has rolled it back

    bool Inicia(VCMainSucursalRun *pSucursal, QString const &szNombre);   // opens one if none is open; can be nested
    bool Finaliza();                                     // false: rolled back. Commits at the outermost level
    bool Aborta(bool bConFicheros = true);               // rolls back its own one at any level. Files: see VCProcesador
    void Deshecha();                                     // the server has rolled it back: informs all copies

private:
    struct Estado {
        unsigned int nNumero = 0;
        QString szNombre;
        QPointer<VCMainSucursalRun> pSucursal;           // null: branch and transaction don't exist any more
        bool bDeshecha = false;
        bool bConCambios = false;
        unsigned int nPerdida = 0;
    };
    std::shared_ptr<Estado> m_pEstado;
    int m_nNiveles = 0;                                  // nested calls of Inicia(); 0 if it has joined
};
