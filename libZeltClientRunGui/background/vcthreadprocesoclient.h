#pragma once
#include "vcprocesodefondo.h"
#include <QThread>

// One background process on a thread of its own.
class VCThreadProcesoClient : public QThread
{
    Q_OBJECT
public:
    using QThread::QThread;

    bool Init(VCProcesador const *pLlamante, VCMapObjeto const *pProceso);   // with the caller's variables; needed by all the rest
    void stop() { m_pProceso->Interrumpe(); }
    VCThreadProcesoClientInfo GetInfo() const { return m_pProceso->GetInfo(); }

protected:
    void run() override;

private:
    std::unique_ptr<VCProcesoDeFondo> m_pProceso;
};
