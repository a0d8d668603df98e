// Instructions for serial devices. They return false if the program doesn't have the device.
#include "processes/vcintento.h"
#include "processes/vcprocesador.h"
#include "services/serial/vcgestordispositivosserie.h"
#include "services/serial/vcrundispositivoserie.h"
#include "tablainstrucciones.h"
#include <QTextCodec>

// Opens serial devices, sends and receives text through them and closes them. Each handler finds
// its device through the manager, by the reference in parameter 1, and holds it by a shared
// pointer while it works. The state of the port stays in the device between instructions, so a
// process opens it first and then uses it. A missing device gives false in the handlers that
// return a result, and closing it does nothing.
static std::shared_ptr<VCRunDispositivoSerie> GetDispositivoDe(VCMapObjeto const *pInstr)
{
    return GetGestorDispositivosSerie()->GetDispositivoSerie(GetReferenciaInstruccion(pInstr, 1));
}

static void EjecutaSerialPortAbrir(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const auto pDispositivo = GetDispositivoDe(pInstr);
    GuardaRetorno(proceso, pInstr, 2, pDispositivo && pDispositivo->open());
    // The codec is set even if opening failed. An empty parameter 3 leaves the codec of the device
    // as it is.
    if (pDispositivo && !IsEmptyParamInstruccion(pInstr, 3))
        pDispositivo->m_pCodec = QTextCodec::codecForName(GetParamInstruccion(pInstr, 3).toLatin1());
}

static void EjecutaSerialPortEnviar(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const auto pDispositivo = GetDispositivoDe(pInstr);
    const bool bEnviado = pDispositivo && pDispositivo->sendData(CalculaTexto(proceso, pInstr, 2));
    // Reported only after a successful send, because what has gone out to the device can't be
    // taken back by undoing a transaction.
    if (bEnviado)
        VCIntento::NoSeDeshace(GetDescripcionInstruccion(pInstr));
    GuardaRetorno(proceso, pInstr, 3, bEnviado);
}

static void EjecutaSerialPortRecibir(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    QString szTexto;
    // Empties the return text first, so that a failed read doesn't leave the text of an earlier
    // one.
    GuardaRetorno(proceso, pInstr, 2, szTexto);
    const auto pDispositivo = GetDispositivoDe(pInstr);
    const bool bOk = pDispositivo && pDispositivo->receiveDataSincrono();
    if (bOk) {
        pDispositivo->getDataReceived(szTexto);
        // Data taken from the device can't be read a second time, so it is reported like a send. A
        // successful read without text has consumed nothing.
        if (!szTexto.isEmpty())
            VCIntento::NoSeDeshace(GetDescripcionInstruccion(pInstr));
        GuardaRetorno(proceso, pInstr, 2, szTexto);
    }
    // True with an empty text is possible: the read worked, but nothing arrived.
    GuardaRetorno(proceso, pInstr, 3, bOk);
}

static void EjecutaSerialPortCerrar(VCProcesador &, VCMapObjeto const *pInstr)
{
    if (const auto pDispositivo = GetDispositivoDe(pInstr))
        pDispositivo->close();
}

static constexpr VCFilaInstruccion<VCProcesador> aInstruccionesPuertoSerie[] = {
    {EMIComandoInstruccion::SerialPortAbrir, EjecutaSerialPortAbrir},
    {EMIComandoInstruccion::SerialPortEnviar, EjecutaSerialPortEnviar},
    {EMIComandoInstruccion::SerialPortRecibir, EjecutaSerialPortRecibir},
    {EMIComandoInstruccion::SerialPortCerrar, EjecutaSerialPortCerrar},
};
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesPuertoSerie(aInstruccionesPuertoSerie);
