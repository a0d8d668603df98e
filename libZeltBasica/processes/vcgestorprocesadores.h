#pragma once
#include <QMap>
#include <QMutex>
#include <QObject>
#include <atomic>

class VCIdentificadorPrimario;
class VCMapObjeto;
class VCMultiTabladir;
class VCProcesador;

// Registry of all existing processors, by code. Also emits the signals for the process debugger. Thread-safe.
class VCGestorProcesadores : public QObject
{
    Q_OBJECT
public:
    unsigned int GetNextCodigo();                         // never 0
    void EntraProcesador(VCProcesador *pProcesador);
    void SaleProcesador(VCProcesador *pProcesador);
    bool HayProcesadoresLista(unsigned int nCaja, VCIdentificadorPrimario const &idTabla) const;
    void NotificacionRefresco(unsigned int nCaja, VCMultiTabladir const &cambios);

    bool EstaEnEventoSlot() const { return m_nEventosSlot > 0; }

    void Debug_PrevInstruccion(VCProcesador *pProcesador, VCMapObjeto const *pInstr) { emit signalStopDebug(pProcesador, pInstr); }
    void Debug_FinEjecutarProceso(VCProcesador *pProcesador) { emit signalEndProcesoDebug(pProcesador); }

    std::atomic<int> m_nEventosSlot {0};                  // running event handlers of all processors

signals:
    void signalStopDebug(VCProcesador *pProcesador, VCMapObjeto const *pInstr);   // the process waits until the slots return
    void signalEndProcesoDebug(VCProcesador *pProcesador);

private:
    mutable QRecursiveMutex m_mutex;                      // guards both below
    unsigned int m_nUltimoCodigo = 0;
    QMap<unsigned int, VCProcesador *> m_mapProcesadores; // not owned
};

VCGestorProcesadores *GetGestorProcesadores();
