/*
 * Keeps a per-thread chain of running attempts, linked from the innermost one outwards, and
 * records what each has done outside of records. Steps that can be undone collect in the current
 * attempt until a commit drops them, a rollback runs them backwards, or the destructor hands them
 * to the caller. Effects that can't be undone leave only their names. Event loop levels decide
 * whether code belongs to a run: a dialog or an event handler on a deeper level sees the same
 * current attempt but isn't treated as part of it. Failures and refusals are noted in the current
 * attempt, then thrown or reported later.
 */
#include "vcintento.h"
#include "protocol/llamadaremota.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "vctransaccionexception.h"
#include <QCoreApplication>
#include <QLocale>
#include <QScopedValueRollback>
#include <QThread>
#include <algorithm>

thread_local VCIntento *VCIntento::s_pActual = nullptr;
thread_local int VCIntento::s_nBuclePausa = -1;

static thread_local int nDeScript = 0;                    // scripts that are processing events; each counts as an event loop

// Adding nDeScript makes handlers look as if they ran in a nested loop, because processing events
// doesn't raise loopLevel() by itself.
static int GetBucle()
{
    return QThread::currentThread()->loopLevel() + nDeScript;
}

VCIntento::VCIntento(unsigned int const *pnTransaccion, std::function<Repone()> guarda)
    : m_pExterior(std::exchange(s_pActual, this))
    , m_nBucle(GetBucle())
    , m_bEnSilencio(VCLlamadaRemota::EnSilencio())
    , m_pnTransaccion(pnTransaccion)
    , m_guarda(std::move(guarda))
    , m_repone(m_guarda ? m_guarda() : nullptr)
{
}

VCIntento::~VCIntento()
{
    // Must come first: AlDeshacer(), Guarda() and Suma() below work on s_pActual and would
    // otherwise fill the attempt that is being destroyed.
    s_pActual = m_pExterior;
    if (!m_pExterior)
        return;
    // The calling run takes over the steps. A run in a dialog has no caller: its steps aren't undone with the outer run.
    if (EsDeOtro()) {
        // Goes through AlDeshacer() again, so the caller's own state decides: the step is either
        // kept there or, if the caller can't undo it any more, reduced to its name.
        for (Paso &paso : m_pasos)
            AlDeshacer(paso.szQue, std::move(paso.deshace), std::move(paso.pMarca));
    }
    Guarda(m_nGuardados);                                 // adds the bytes to the outer attempt, which is the current one again
    for (QString const &szQue : qAsConst(m_firme))
        Suma(szQue);
    m_pExterior->m_bEscrito |= m_bEscrito;
    if (!m_szMotivo.isEmpty())
        m_pExterior->m_szMotivo = m_szMotivo;
    // The exchange returns the caller's old count, so its text is replaced only if it had none.
    // With 0 outside and 2 inside, the caller gets 2 and this text; with 1 and 2 it gets 3 and
    // keeps its own.
    if (m_nRechazos && !std::exchange(m_pExterior->m_nRechazos, m_pExterior->m_nRechazos + m_nRechazos))
        m_pExterior->m_szRechazo = m_szRechazo;
}

bool VCIntento::EsDeOtro() const
{
    return m_pExterior && m_pExterior->m_nBucle == m_nBucle;
}

// --- Effects outside of records ----------------------------------------------------------------------------------------

VCIntento *VCIntento::GetActual()
{
    return s_pActual && s_pActual->m_nBucle == GetBucle() ? s_pActual : nullptr;
}

bool VCIntento::SeDeshace()
{
    VCIntento const *pActual = GetActual();
    // TieneOtra(0) is true for any open transaction. After a commit, steps can therefore be undone
    // only while the run has a new transaction open.
    return pActual && (!pActual->m_bConfirmado || pActual->TieneOtra(0));
}

void VCIntento::AlDeshacer(QString const &szQue, std::function<void()> deshace, std::shared_ptr<void> pMarca)
{
    if (SeDeshace())
        s_pActual->m_pasos.push_back({szQue, std::move(deshace), std::move(pMarca)});
    else if (GetActual())
        Suma(szQue);
}

// Undoing isn't part of the run, which would otherwise get new steps.
void VCIntento::Deshaz(Pasos const &pasos)
{
    const QScopedValueRollback<VCIntento *> aparte(s_pActual, nullptr);
    std::for_each(pasos.rbegin(), pasos.rend(), [](Paso const &paso) { paso.deshace(); });
}

void VCIntento::Deshaz(int nLugar)
{
    if (GetLugar() <= nLugar)
        return;
    Pasos pasos = s_pActual->TomaPasos();
    // With 5 steps and nLugar 3, steps 0 to 2 are set aside here, and then 4 and 3 are undone in
    // this order.
    Pasos quedan(std::make_move_iterator(pasos.begin()), std::make_move_iterator(pasos.begin() + nLugar));
    pasos.erase(pasos.begin(), pasos.begin() + nLugar);
    Deshaz(pasos);
    s_pActual->m_pasos = std::move(quedan);
}

void VCIntento::Pierde(unsigned int const &nTransaccion, unsigned int nPerdida)
{
    for (VCIntento *p = s_pActual; p && p->m_nBucle == GetBucle(); p = p->m_pExterior) {
        // The address identifies the run whatever its number holds now. Comparing numbers
        // additionally finds callers that share the lost transaction; 0 is excluded because it
        // means that none is open.
        if (p->m_pnTransaccion == &nTransaccion || (nPerdida && p->m_pnTransaccion && *p->m_pnTransaccion == nPerdida))
            Deshaz(p->TomaPasos());
    }
}

VCIntento::Pasos VCIntento::TomaPasos()
{
    m_nGuardados = 0;
    return std::exchange(m_pasos, {});
}

void VCIntento::DejaPasos()
{
    // Suma() writes to the thread's current attempt, so this object has to be the current one when
    // its names are to end up in its own list.
    for (Paso const &paso : TomaPasos())
        Suma(paso.szQue);
}

void VCIntento::NoSeDeshace(QString const &szQue)
{
    NoSeDeshace(szQue, [] { return true; });
}

bool VCIntento::NoSeDeshace(QString const &szQue, std::function<bool()> const &haz)
{
    // Notified before the effect, so that a crash in the middle of haz() is covered as well. The
    // name is added only if haz() reports that the effect has happened.
    if (s_pActual && s_pTestigo)
        s_pTestigo->AntesDeLoFirme();
    const bool bHecho = haz();
    if (bHecho)
        Suma(szQue);
    return bHecho;
}

void VCIntento::Confirma(QString const &szQue, unsigned int nTransaccion, bool bFichas)
{
    bool bSuyo = true;
    // Example for transaction 5: the run has 5 open, its caller none and the outermost one 3. The
    // first two lose their steps and count as committed; the third ends the loop or, with bFichas,
    // only gets a new restore point. Once bSuyo is false it stays false for the callers further
    // out.
    for (VCIntento *p = s_pActual; p && p->m_nBucle == GetBucle(); p = p->m_pExterior) {
        bSuyo = bSuyo && !p->TieneOtra(nTransaccion);
        if (!bSuyo && !bFichas)
            break;
        if (bSuyo) {
            p->TomaPasos();
            p->m_bConfirmado = true;
        }
        p->m_repone = p->m_guarda ? p->m_guarda() : nullptr;
    }
    if (GetActual() && !szQue.isEmpty())
        Suma(szQue);
}

// Keeps the last names, which show how far the run got.
void VCIntento::Suma(QString const &szQue)
{
    constexpr int nLineas = 11;
    if (!s_pActual)
        return;
    QStringList &firme = s_pActual->m_firme;
    // A repeated name moves to the end instead of appearing twice. The twelfth entry removes the
    // first one and turns the next into the ellipsis, which leaves the last 10 names after it.
    firme.removeOne(szQue);
    firme.append(szQue);
    if (firme.size() > nLineas) {
        firme.removeFirst();
        firme.first() = QStringLiteral("…");
    }
}

bool VCIntento::Guarda(qint64 nBytes)
{
    constexpr qint64 nMaximo = 1024 * 1024;
    if (!s_pActual)
        return false;
    // Stays above the limit once it is exceeded: the rest of the received data would be useless without the missing part.
    s_pActual->m_nGuardados = qMin(s_pActual->m_nGuardados + nBytes, nMaximo + 1);
    return s_pActual->m_nGuardados <= nMaximo;
}

// --- Requests without an answer ----------------------------------------------------------------------------------------

// Failures don't belong to the run while views are painted, which read silently, or in
// dialogs, which have their own event loop.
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
    // m_fallo converts to true while there is no failure, so the first missing reply is kept until
    // Falla() throws it. Other failures leave only their reason, which Rechaza() may pick up.
    if (eClase == VCResultado::SinServidor && s_pActual->m_fallo)
        s_pActual->m_fallo = fallo;
    return true;
}

// Throws once for each failure, because destructors may still have to write.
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

void VCIntento::Detiene()
{
    if (s_pActual)
        s_pActual->m_szMotivo = QCoreApplication::translate("VCProcesador", "Lo ha detenido el usuario");
    throw VCDetenidaException();
}

VCIntento::Valor::Valor()
    : m_pIntento(s_pActual)
    , m_bAntes(m_pIntento && std::exchange(m_pIntento->m_bExigeValor, true))
{
}

VCIntento::Valor::~Valor()
{
    if (m_pIntento)
        m_pIntento->m_bExigeValor = m_bAntes;
}

// --- Events in the middle of a run -------------------------------------------------------------------------------------

void VCIntento::AtiendeEventos(QEventLoop::ProcessEventsFlags flags, bool bConRelojes)
{
    // Has to be set before the next two lines, since it reads s_pActual and GetBucle() as they are
    // for the run itself.
    const QScopedValueRollback<int> pausa(s_nBuclePausa, bConRelojes ? -1 : s_pActual ? GetBucle() : s_nBuclePausa);
    const QScopedValueRollback<VCIntento *> aparte(s_pActual, bConRelojes ? s_pActual : nullptr);
    // For scripts s_pActual stays set, but a run on level 1 now has handlers on level 2.
    // GetActual() and Escucha() thus exclude them, while Suma() still adds the names of their
    // permanent effects to the run.
    const QScopedValueRollback<int> deScript(nDeScript, nDeScript + bConRelojes);
    VCEsperaServidor::DejaPasarEventos(flags);
}

bool VCIntento::EnPausa()
{
    // A dialog opened by a handler has a higher level than the stored one, so this is false inside
    // it.
    return s_nBuclePausa == GetBucle();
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
    // Takes the reason that Anota() left, so that it can't be attached to a later refusal.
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
    // A run called by another keeps its count here, and its destructor passes it on to the caller.
    if (!m_nRechazos || EsDeOtro())
        return QString();
    return QCoreApplication::translate("VCProcesador", "Cambios de fichas que no se han hecho, o no enteros: %1").arg(QLocale().toString(std::exchange(m_nRechazos, 0)))
        + QLatin1String("\n\n") + m_szRechazo;
}

// --- Repetition --------------------------------------------------------------------------------------------------------

void VCIntento::ReponeDatos() const
{
    if (m_repone)
        m_repone();
}

void VCIntento::Repite()
{
    ReponeDatos();
    m_bConfirmado = false;
    m_firme.clear();
    // m_szRechazo needn't be cleared: with the count at 0, the next refusal overwrites it.
    m_fallo = m_noHecho = VCResultado();
    m_szMotivo.clear();
    m_nRechazos = 0;
    m_bEscrito = false;
}
