#include "vcintento.h"
#include "protocol/llamadaremota.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "vctransaccionexception.h"
#include <QCoreApplication>
#include <QLocale>
#include <QThread>

thread_local VCIntento *VCIntento::s_pActual = nullptr;

static int GetBucle()
{
    return QThread::currentThread()->loopLevel();
}

VCIntento::VCIntento()
    : m_pExterior(std::exchange(s_pActual, this))
    , m_nBucle(GetBucle())
    , m_bEnSilencio(VCLlamadaRemota::EnSilencio())
{
}

VCIntento::~VCIntento()
{
    s_pActual = m_pExterior;
    if (!m_pExterior)
        return;
    std::move(m_deshace.begin(), m_deshace.end(), std::back_inserter(m_pExterior->m_deshace));
    Guarda(m_nGuardados);                                 // the outer one is the current one again
    for (QString const &szQue : qAsConst(m_firme))
        Suma(szQue);
    m_pExterior->m_bEscrito |= m_bEscrito;
    if (!m_szMotivo.isEmpty())
        m_pExterior->m_szMotivo = m_szMotivo;
    if (m_nRechazos && !std::exchange(m_pExterior->m_nRechazos, m_pExterior->m_nRechazos + m_nRechazos))
        m_pExterior->m_szRechazo = m_szRechazo;
}

bool VCIntento::EsDeOtro() const
{
    return m_pExterior && m_pExterior->m_nBucle == m_nBucle;
}

void VCIntento::AlRepetir(std::function<void()> deshace)
{
    if (s_pActual)
        s_pActual->m_deshace.push_back(std::move(deshace));
}

void VCIntento::NoSeDeshace(QString const &szQue)
{
    if (s_pActual && s_pAlNoDeshacer)
        (*s_pAlNoDeshacer)();
    Suma(szQue);
}

void VCIntento::Suma(QString const &szQue)
{
    if (s_pActual && !s_pActual->m_firme.contains(szQue))
        s_pActual->m_firme.append(szQue);
}

bool VCIntento::Guarda(int nBytes)
{
    constexpr int nMaximo = 1024 * 1024;
    if (!s_pActual)
        return false;
    s_pActual->m_nGuardados = qMin(s_pActual->m_nGuardados + nBytes, nMaximo + 1);       // once it was too much, no more is kept
    return s_pActual->m_nGuardados <= nMaximo;
}

// --- Requests without an answer ----------------------------------------------------------------------------------------

// Views that paint meanwhile read in silence, and a dialog has an event loop of its own: what fails there is not the run's.
bool VCIntento::Escucha()
{
    return s_pActual && s_pActual->m_bEnSilencio == VCLlamadaRemota::EnSilencio() && s_pActual->m_nBucle == GetBucle();
}

bool VCIntento::Anota(VCResultado const &fallo, QString const &szMotivo)
{
    if (!Escucha())
        return false;
    const VCResultado::EClase eClase = fallo.GetClase();
    if (eClase == VCResultado::NoHay || (eClase == VCResultado::Rechazado && !s_pActual->m_bCuentaRechazos))
        return false;
    s_pActual->m_szMotivo = szMotivo;
    if (eClase == VCResultado::SinServidor && s_pActual->m_fallo)
        s_pActual->m_fallo = fallo;
    return true;
}

// Once: what unwinds may have to write, too.
void VCIntento::Falla()
{
    throw VCTransaccionException(std::exchange(m_fallo, VCResultado()).GetCodigo());
}

void VCIntento::Corta(QString const &szMotivo)
{
    if (s_pActual)
        s_pActual->m_szMotivo = szMotivo;
    throw VCTransaccionException(eErrorOperacion);
}

// --- Refusals ----------------------------------------------------------------------------------------------------------

VCIntento::Escritura::Escritura()
    : m_pIntento(s_pActual)
    , m_bAntes(m_pIntento && std::exchange(m_pIntento->m_bCuentaRechazos, true))
{
}

VCIntento::Escritura::~Escritura()
{
    if (m_pIntento)
        m_pIntento->m_bCuentaRechazos = m_bAntes;
}

void VCIntento::Rechaza(VCResultado const &rechazo, QString const &szTabla)
{
    if (!s_pActual)
        return;
    const QString szMotivo = std::exchange(s_pActual->m_szMotivo, QString());
    if (!s_pActual->m_nRechazos++)
        s_pActual->m_szRechazo = szTabla + QLatin1String(": ") + (szMotivo.isEmpty() ? VCKrtlBlockingSocket::GetMensajeError(rechazo.GetCodigo()) : szMotivo);
}

bool VCIntento::RechazaDentro(QString const &szRechazo)
{
    if (!Escucha())
        return false;
    if (!s_pActual->m_nRechazos++)
        s_pActual->m_szRechazo = szRechazo;
    return true;
}

void VCIntento::HaEscrito()
{
    if (s_pActual)
        s_pActual->m_bEscrito = true;
}

QString VCIntento::TomaRechazos()
{
    if (!m_nRechazos || EsDeOtro())
        return QString();
    return QCoreApplication::translate("VCProcesador", "Cambios de fichas que no se han hecho, o no enteros: %1").arg(QLocale().toString(std::exchange(m_nRechazos, 0)))
        + QLatin1String("\n\n") + m_szRechazo;
}

// --- Beginning again ---------------------------------------------------------------------------------------------------

void VCIntento::Repite()
{
    for (auto it = m_deshace.rbegin(); it != m_deshace.rend(); ++it)
        (*it)();
    m_deshace.clear();
    m_nGuardados = 0;
    m_firme.clear();
    m_fallo = VCResultado();
    m_szMotivo.clear();
    m_nRechazos = 0;
    m_bEscrito = false;
}
