#pragma once
#include "vcprocesodefondo.h"
#include <QThread>

// A background process with its own thread.
class VCThreadProcesoClient : public QThread
{
    Q_OBJECT
public:
    using QThread::QThread;

    bool Init(VCProcesador const *pLlamante, VCMapObjeto const *pProceso);   // copies the caller's variables; call this first
    void stop() { m_pProceso->Interrumpe(); }
    VCThreadProcesoClientInfo GetInfo() const { return m_pProceso->GetInfo(); }

protected:
    void run() override;

private:
    std::unique_ptr<VCProcesoDeFondo> m_pProceso;
};
