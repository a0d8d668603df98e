// Random processes and scripts run in front of a user, in the background, on the server, in its queue and for web requests.
// They call each other, and change files and records. Meanwhile another client locks records, and the server's disk is full
// at times, or the server is killed. Each transaction must be stored completely or not at all, together with its changes to
// files. If a run has returned yes, all its transactions must be stored.
#include "azar.h"
#include "background/vcgestormultitareaclient.h"
#include "ensayo.h"
#include "processes/vcrunvariables.h"
#include "script/marcoscript.h"
#include "scripts/vckorlanappclientobjectforscript.h"
#include "services/http/vchttprequestkorlan.h"
#include "services/http/vchttpresponse.h"
#include <QApplication>
#include <QMessageBox>
#include <QProgressDialog>
#include <QPushButton>
#include <QScopeGuard>
#include <QScriptEngine>
#include <atomic>

using T = EMITipoMapObjeto;

static constexpr int Cuentas = 4;
static constexpr int nRondas = 3;
// Milliseconds until the server reports a record that the same client has locked.
static constexpr int EsperaDelServidor = 2000;

// --- The processes -----------------------------------------------------------------------------------------------------

namespace {

enum EPaso { eNota, eApunte, eNegado, eCambia, eLinea, eCopia, eMueve, eBorra, eRoto, eRemota, eLlama, eLlamaAlServidor, eEncola };
struct Paso
{
    EPaso ePaso;
    int n;                                               // account, or process to be called
};
using Pasos = QList<Paso>;

// Returns CadaVez random processes for each seed. They are the same in the program that writes the boxes. Each process
// calls only earlier ones, so that all of them end.
constexpr int CadaVez = 16;
QList<Pasos> const &GetProcesos()
{
    static const QList<Pasos> procesos = [] {
        QList<Pasos> hechos;
        for (const quint32 nSemilla : AlAzar::Semillas(nRondas)) {
            std::mt19937 azar(nSemilla);
            const auto hasta = [&azar](int n) { return int(azar() % quint32(n)); };
            const int nPrimero = hechos.size();
            for (int i = 0; i < CadaVez; i++) {
                Pasos pasos {{eNota, 0}};
                if (hasta(3) == 0)                       // changes a file before the transaction begins
                    pasos.prepend({EPaso(eLinea + hasta(4)), 1});
                for (int n = 2 + hasta(4); n > 0; n--) {
                    const EPaso ePaso = EPaso(hasta(i < 5 ? eLlama : eEncola + 1));
                    pasos.append({ePaso, ePaso < eLlama ? hasta(Cuentas) + 1 : nPrimero + hasta(i)});
                }
                hechos.append(pasos);
            }
        }
        return hechos;
    }();
    return procesos;
}

QByteArray Id(int nProceso) { return "AZAR_" + QByteArray::number(nProceso); }

QByteArray Instrucciones(Paso const &paso, QByteArray const &baMarca)
{
    const QByteArray n = QByteArray::number(paso.n);
    // Adds the note only if the step has succeeded. A repeated run can't move the same file again, for example.
    const auto nota = [&baMarca](char const *pszSi) {
        return QByteArray(pszSi) + "\n    CrearNuevaFichaMemoria | nota | DIARIO\n        ModificarCampo | NAME | " + baMarca + "\n    AltaFicha | nota\n";
    };
    const auto llama = [&](char const *pszModo) {
        return "CrearManejadorObjeto | m | " + Id(paso.n) + "\nSetVariableLocalObjeto | m | MARCA | " + baMarca
            + "\nSetVariableLocalObjeto | m | CARPETA | CARPETA\nSetVariableLocalObjeto | m | SERVIDOR | SERVIDOR\nDispararObjeto | m | " + pszModo + '\n';
    };
    switch (paso.ePaso) {
    case eNota: return "CrearNuevaFichaMemoria | nota | DIARIO\n    ModificarCampo | NAME | " + baMarca + "\nAltaFicha | nota\n";
    case eApunte:
    case eNegado:
        return "CrearNuevaFichaMemoria | apunte | APUNTES\n    ModificarCampo | NAME | " + (paso.ePaso == eApunte ? baMarca : "\"niega\"")
            + "\n    ModificarCampo | CUENTAS | " + n + "\n    ModificarCampo | IMPORTE | 1\nAltaFicha | apunte\n";
    case eCambia: return "CargarLista | CUENTAS | ID | " + n + "\n    RecorrerListaLecturaEscritura\n        ModificarCampo | VECES | #VECES + 1\n";
    case eLinea: return "FicheroAbrir | f | CARPETA + MARCA | 3\n    FicheroGrabarLinea | f | " + baMarca + '\n';
    case eCopia: return "CopiarFichero | CARPETA + " + baMarca + " + \".original\" | CARPETA + " + baMarca + " + \".copia\" | OK\n" + nota("If | OK");
    case eMueve: return "RenombrarFichero | CARPETA + " + baMarca + " + \".nuevo\" | CARPETA + " + baMarca + " + \".hecho\" | OK\n" + nota("If | OK");
    case eBorra: return "EliminarFichero | CARPETA + " + baMarca + " + \".suelto\" | OK\n" + nota("If | OK");
    case eRoto:
        return "CrearManejadorObjeto | m | ROTO\nSetVariableLocalObjeto | m | MARCA | " + baMarca
            + "\nSetVariableLocalObjeto | m | CARPETA | CARPETA\nDispararObjeto | m | 0\n";
    case eRemota: return "SetVariableLocal | HECHA | rfc:TALLER.ANOTA_LEJOS(SERVIDOR, \"ana\", \"\", " + baMarca + ")\n" + nota("If | HECHA = \"si\"");
    case eLlama: return llama("0");
    case eLlamaAlServidor: return llama("2");
    case eEncola: return llama("3 | OK") + nota("If | OK");
    }
    return QByteArray();
}

QByteArray Marca(int nPaso) { return "." + QByteArray::number(nPaso); }

// Fails at its end. Its note, its change to the account and the moved file must be undone, but nothing else.
constexpr char szScriptRoto[] = R"(
var senda = theRoot.varToString('CARPETA') + theRoot.varToString('MARCA');
theApp.renameFile(senda + '.nuevo', senda + '.hecho');
var nota = new VRegister(theRoot), cuentas = new VRegisterList(theRoot);
theRoot.beginTrans('roto');
nota.setTable('TALLERDAT/DIARIO'); nota.setField('NAME', theRoot.varToString('MARCA')); nota.addRegister();
cuentas.setTable('TALLERDAT/CUENTAS'); cuentas.load('ID', [1]);
var cuenta = cuentas.readLockingAt(0);
cuenta.setField('VECES', cuenta.fieldToInt('VECES') + 1); cuenta.modifyRegister();
throw 'roto';)";

// Does a step for each letter in PLAN. "(" begins a transaction, ")" commits it, "u" rolls it back. "x" fails. "n"
// adds a note, "c" changes an account, "p" calls a process, "s" calls it on the server. For the others see Cambio.
// Like most scripts it ignores most results.
constexpr char szGuion[] = R"(
['VTextFile', 'VProcess'].forEach(importClass);
var plan = theRoot.varToString('PLAN'), marca = theRoot.varToString('MARCA'), carpeta = theRoot.varToString('CARPETA');
var lineas = new VTextFile(carpeta + marca), cuentas = new VRegisterList(theRoot), abierto = false;
cuentas.setTable('TALLERDAT/CUENTAS');
function exige(bien) { if (!bien) throw 'no'; }
for (var i = 0; i < plan.length; i++) {
    var suya = marca + '.' + i, senda = carpeta + suya;
    switch (plan.charAt(i)) {
    case '(': theRoot.beginTrans(suya); break;
    case ')': exige(theRoot.commitTrans()); break;
    case 'u': theRoot.rollbackTrans(); break;
    case 'x': exige(false); break;
    case 'n':
        var nota = new VRegister(theRoot);
        nota.setTable('TALLERDAT/DIARIO');
        nota.setField('NAME', suya);
        nota.addRegister();
        break;
    case 'c':
        cuentas.load('ID', [1 + i % 4]);
        var cuenta = cuentas.readLockingAt(0);
        cuenta.setField('VECES', cuenta.fieldToInt('VECES') + 1);
        cuenta.modifyRegister();
        break;
    case 'p':
    case 's':
        var proceso = new VProcess(theRoot);
        proceso.setProcess('TALLER/NOTA_SUYA');
        proceso.setVar('MARCA', suya);
        proceso.exec(plan.charAt(i) == 'p' ? 0 : 2);
        break;
    case 'l':
        exige(abierto = abierto || lineas.open(4));
        lineas.write(suya + '\n');
        break;
    case 'k': theApp.copyFile(senda + '.original', senda + '.copia'); break;
    case 'm': theApp.renameFile(senda + '.nuevo', senda + '.hecho'); break;
    case 'b': theApp.removeFile(senda + '.suelto'); break;
    }
})";

void CreaProcesosAlAzar(VCMapCaja *, VCMapCaja *pCaja)
{
    Campo(Tabla("CUENTAS"), EMITipoCampo::Numerico, "VECES", "Veces", 5);
    for (auto const &[pszID, pszTexto] : {std::pair("ROTO", szScriptRoto), std::pair("GUION", szGuion)}) {
        VCMapObjeto *pScript = Proceso(pCaja, pszID, pszID);
        pScript->SetEstilos(VCMapObjeto::AccesibleWeb);
        for (char const *pszVariable : {"MARCA", "CARPETA", "PLAN"})
            Variable(pScript, pszVariable, EMITipoVariable::Alfabetico);
        pScript->SetDataPropiedad(FilaProceso::Lenguaje, static_cast<signed char>(1));
        QString szFichero = Fichero(pCaja, QByteArray("js/") + pszID + ".js", pszTexto);
        pCaja->PonerMacrosJavaScript_Path(szFichero);
        pScript->SetDataPropiedad(FilaProceso::FicheroScript, szFichero);
    }
    for (int i = 0; i < GetProcesos().size(); i++) {
        VCMapObjeto *pProceso = Proceso(pCaja, Id(i).constData(), Id(i).constData());
        pProceso->SetEstilos(VCMapObjeto::AccesibleWeb);
        Variable(pProceso, "MARCA", EMITipoVariable::Alfabetico);
        Variable(pProceso, "CARPETA", EMITipoVariable::Alfabetico);
        Variable(pProceso, "SERVIDOR", EMITipoVariable::Alfabetico);
        Variable(pProceso, "HECHA", EMITipoVariable::Alfabetico);
        Variable(pProceso, "OK", EMITipoVariable::Booleano);
        QByteArray baTexto;
        for (int n = 0; n < GetProcesos()[i].size(); n++)
            baTexto += Instrucciones(GetProcesos()[i][n], "MARCA + \"" + Marca(n) + '"');
        Escribe(pProceso, baTexto);
    }
    VCMapObjeto *pSuya = Proceso(pCaja, "NOTA_SUYA", "NOTA_SUYA");
    Variable(pSuya, "MARCA", EMITipoVariable::Alfabetico);
    Escribe(pSuya, Instrucciones({eNota, 0}, "MARCA") + Instrucciones({eCambia, 1}, "MARCA"));
    VCMapObjeto *pLejos = Nuevo(pCaja, EMITipoMapObjeto::Funcion, "ANOTA_LEJOS");
    pLejos->SetDataPropiedad(FilaFuncion::Parametro1, Variable(pLejos, "MARCA", EMITipoVariable::Alfabetico)->GetIdentificador());
    Escribe(pLejos, "CrearNuevaFichaMemoria | nota | SIN_TRIGGER\n    ModificarCampo | NAME | MARCA\nAltaFicha | nota\nSetDatoRetornoProceso | \"si\"");
    pLejos->SetEstilos(VCMapObjeto::EjecutableRemoto);
}

// A change to a file, with its letter in PLAN. "m" moves the file, "b" deletes it, "k" copies it, "l" adds a
// line. "r": the script that fails has moved it.
struct Cambio
{
    char cQue;
    QString szMarca;
};

// The effects of a run in one transaction. Each process that it has queued has its own Obra.
struct Obra
{
    bool bHecha = true;                                  // true: certainly done; false: perhaps
    int nModo = 0;
    int nSies = 0;                                       // times that the user has let the run begin again
    QString szEncargo;                                   // note that exists if the queue has accepted the process; empty: not queued
    QStringList notas, rotas, apuntes, remotas;
    QList<Cambio> cambios;
    int aApuntado[Cuentas + 1] = {}, aVeces[Cuentas + 1] = {};
};

// Adds the effects of a process to obra. bConFicheros: there are files for its steps. bAlli: also
// for processes that it sends to the server.
void Calcula(int nProceso, QString const &szMarca, Obra &obra, QList<Obra> &encoladas, bool bConFicheros, bool bAlli)
{
    // After an effect that can't be undone, only a user can let the run begin again. In the background there is
    // none, so the run may end without being done.
    const auto dejaAlgo = [&obra] { obra.bHecha = obra.bHecha && !(obra.nModo & 1); };
    for (int i = 0; i < GetProcesos()[nProceso].size(); i++) {
        const Paso paso = GetProcesos()[nProceso][i];
        const QString szSuya = szMarca + Marca(i);
        switch (paso.ePaso) {
        case eNota: obra.notas.append(szSuya); break;
        case eApunte:
            obra.apuntes.append(szSuya);
            obra.aApuntado[paso.n]++;
            break;
        case eNegado: break;
        case eRoto:
            obra.rotas.append(szSuya);
            if (bConFicheros)
                obra.cambios.append({'r', szSuya});
            break;
        case eCambia: obra.aVeces[paso.n]++; break;
        case eLinea:
        case eCopia:
        case eMueve:
        case eBorra:
            if (bConFicheros)
                obra.cambios.append({"lkmb"[paso.ePaso - eLinea], szSuya});
            break;
        case eRemota:
            dejaAlgo();
            obra.remotas.append(szSuya);
            break;
        case eLlama: Calcula(paso.n, szSuya, obra, encoladas, bConFicheros, bAlli); break;
        case eLlamaAlServidor: Calcula(paso.n, szSuya, obra, encoladas, bAlli, bAlli); break;
        case eEncola: {
            dejaAlgo();
            Obra encolada;
            encolada.bHecha = obra.bHecha;
            encolada.nModo = 3;
            encolada.szEncargo = szSuya;
            encolada.nSies = obra.nSies;
            Calcula(paso.n, szSuya, encolada, encoladas, bAlli, bAlli);
            encoladas.append(encolada);
        }
        }
    }
}

struct Guion
{
    bool bHecho = false;
    int nModo = 0, nSies = 0;
    QString szMarca, szPlan;
};

QString PlanAlAzar(std::mt19937 &azar, bool bLlama)
{
    char const *pszEntre = bLlama ? "mbklps" : "mbkl", *pszDentro = bLlama ? "nccmbklps" : "nccmbkl";
    const auto hasta = [&azar](int n) { return int(azar() % quint32(n)); };
    const auto algunos = [&hasta](char const *pszDe, int nMaximo) {
        QString szPasos;
        for (int n = hasta(nMaximo + 1); n > 0; n--)
            szPasos += QLatin1Char(pszDe[hasta(int(qstrlen(pszDe)))]);
        return szPasos;
    };
    QString szPlan;
    for (int n = 1 + hasta(3); n > 0; n--)
        szPlan += algunos(pszEntre, 2) + '(' + algunos("mbkl", 1) + 'n' + algunos(pszDentro, 3) + (hasta(6) ? ')' : 'u');
    switch (hasta(4)) {
    case 0: return szPlan + (hasta(3) ? "(n" : "") + algunos("mbkl", 2) + 'x';
    case 1: return szPlan.chopped(1);                    // the end of a run commits, too
    default: return szPlan + algunos("mbkl", 1);
    }
}

// A user who answers whether a run shall begin again, and cancels a run now and then.
class Usuario : QTimer
{
public:
    explicit Usuario(quint32 nSemilla) : m_azar(nSemilla)
    {
        callOnTimeout([this] {
            QWidget *pDialogo = QApplication::activeModalWidget();
            if (auto *pCaja = qobject_cast<QMessageBox *>(pDialogo)) {
                QAbstractButton *pSi = pCaja->button(QMessageBox::Yes);
                const bool bSi = pSi && m_azar() % 3;
                m_nSies += bSi;
                (bSi ? pSi : pCaja->button(pSi ? QMessageBox::No : QMessageBox::Ok))->click();
            } else if (auto *pProgreso = qobject_cast<QProgressDialog *>(pDialogo); pProgreso && m_azar() % 200 == 0) {
                pProgreso->cancel();
            }
        });
        start(5);
    }
    int m_nSies = 0;

private:
    std::mt19937 m_azar;
};

}

// --- The test ----------------------------------------------------------------------------------------------------------

class tst_ProcesosAlAzar : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void todoONada_data() { AlAzar::Rondas(nRondas); }
    void todoONada();

private:
    using Variables = QList<QPair<char const *, QString>>;

    void Trabaja(quint32 nSemilla, int nHilo);
    bool Corre(char const *pszProceso, int nModo, Variables const &variables, QWidget *pVentana) const;
    void PideEnLaWeb(char const *pszProceso, Variables const &variables) const;
    void Estorba(quint32 nSemilla);
    QHash<QString, int> Cuenta(char const *pszTabla) const;
    void PonFicheros(QList<Cambio> const &cambios) const;
    int VecesHecho(Cambio const &cambio) const;
    QString Descuadre(Obra const &obra, int *pnHechas);
    QString Descuadre(Guion const &guion);
    QString Descuadres(int *pnHechas);
    static QStringList Temporales() { return QDir(QDir::tempPath()).entryList(QDir::AllEntries | QDir::NoDotAndDotDot); }

    std::unique_ptr<Ensayo> m_pEnsayo;
    std::unique_ptr<QTemporaryDir> m_pCarpeta;
    std::atomic<bool> m_bFin {false};
    std::atomic<int> m_nHechas {0};                      // runs that have certainly been done
    std::atomic<int> m_nEnDuda {0};                      // messages that a commit is in doubt
    // True: the server is killed in this round. Then runs on the server get no files, because
    // a killed server can't undo changes to them.
    bool m_bMata = false;
    QMutex m_mutex;
    QList<Obra> m_obras;
    QList<Guion> m_guiones;
    QStringList m_temporales;                            // temporary files from before the runs
    QHash<QString, int> m_notas, m_apuntes, m_lejanas;   // at the end: number of records, by name
    int m_aApuntado[Cuentas + 1] = {}, m_aVeces[Cuentas + 1] = {};
};

void tst_ProcesosAlAzar::initTestCase()
{
    CreateGestorMultitarea();
    connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput3, this, [this](QString const &sz) { m_nEnDuda += sz.contains("no ha confirmado"); }, Qt::DirectConnection);
}

// Runs random processes and scripts until the test ends. On the GUI thread they run in front of a simulated user.
void tst_ProcesosAlAzar::Trabaja(quint32 nSemilla, int nHilo)
{
    std::mt19937 azar(nSemilla * 10 + quint32(nHilo));
    const bool bDelante = QThread::currentThread() == qApp->thread();
    const std::unique_ptr<Usuario> pUsuario(bDelante ? new Usuario(nSemilla) : nullptr);
    const std::unique_ptr<QWidget> pVentana(bDelante ? new QWidget : nullptr);
    const int nPrimero = int(nSemilla - AlAzar::Semillas(nRondas).front()) * CadaVez;
    for (int i = 0; !m_bFin; i++) {
        const QString szMarca = QStringLiteral("%1-%2-%3").arg(nSemilla).arg(nHilo).arg(i);
        const Variables variables {{"MARCA", szMarca}, {"CARPETA", m_pCarpeta->path() + '/'}, {"SERVIDOR", m_pEnsayo->m_servidor.GetUrl()}};
        const int nAntes = pUsuario ? pUsuario->m_nSies : 0, nProceso = nPrimero + int(azar() % CadaVez);
        int nModo = bDelante ? 0 : int(azar() % 5);
        QWidget *pDeQuien = azar() % 2 ? pVentana.get() : nullptr;
        const auto sies = [&] { return pUsuario ? pUsuario->m_nSies - nAntes : 0; };
        if (azar() % 3 == 0) {
            nModo = m_bMata ? nModo % 2 : nModo;
            Guion guion;
            guion.szMarca = szMarca;
            guion.szPlan = PlanAlAzar(azar, !m_bMata);
            guion.nModo = nModo;
            QList<Cambio> cambios;
            for (int n = 0; n < guion.szPlan.size(); n++)
                cambios.append({guion.szPlan[n].toLatin1(), szMarca + Marca(n)});
            PonFicheros(cambios);
            guion.bHecho = Corre("GUION", nModo, variables + Variables {{"PLAN", guion.szPlan}}, pDeQuien) && !(nModo & 1);
            guion.nSies = sies();
            const QMutexLocker cierre(&m_mutex);
            m_guiones.append(guion);
        } else {
            Obra obra;
            QList<Obra> encoladas;
            Calcula(nProceso, szMarca, obra, encoladas, nModo < 2 || !m_bMata, !m_bMata);
            PonFicheros(obra.cambios);
            for (Obra const &encolada : qAsConst(encoladas))
                PonFicheros(encolada.cambios);
            const bool bHecho = Corre(Id(nProceso), nModo, variables, pDeQuien);
            obra = Obra();
            obra.bHecha = bHecho;
            obra.nModo = nModo;
            obra.nSies = sies();
            encoladas.clear();
            Calcula(nProceso, szMarca, obra, encoladas, nModo < 2 || !m_bMata, !m_bMata);
            const QMutexLocker cierre(&m_mutex);
            m_obras += encoladas;
            m_obras.append(obra);
            m_nHechas += obra.bHecha;
        }
        bDelante ? QTest::qWait(int(azar() % 50)) : QThread::msleep(azar() % 200);
    }
}

bool tst_ProcesosAlAzar::Corre(char const *pszProceso, int nModo, Variables const &variables, QWidget *pVentana) const
{
    const VCProcesadorDestroyer p(m_pEnsayo->m_pRaiz->CreaProcesadorSinOrigen(Ensayo::Objeto(T::Proceso, pszProceso)));
    for (auto const &[pszID, szValor] : variables)
        p->m_pRunVariables->SetDato(VCIdentificadorPrimario(pszID), VCDato(szValor));
    switch (nModo) {
    case 0: return p->EjecutarProceso(p->m_pMOMain, pVentana, nullptr);
    case 1: return p->EjecutarProcesoPlano2(p->m_pMOMain, VCIdentificadorRef());
    case 2: return p->EjecutarProcesoPlano3(p->m_pMOMain, true);
    case 3: return p->EjecutarProcesoPlano4(p->m_pMOMain, true);
    default: PideEnLaWeb(pszProceso, variables); return false;           // the reply doesn't say whether it was done
    }
}

void tst_ProcesosAlAzar::PideEnLaWeb(char const *pszProceso, Variables const &variables) const
{
    VCHttpRequestKorlan request(nullptr);
    VCHttpResponse response(nullptr);
    request.SetUri('/' + QString(pszProceso));
    for (auto const &[pszID, szValor] : variables)
        request.m_GET.insert(pszID, szValor);
    m_pEnsayo->m_pRaiz->ServerRunProcesaHttpRequest(request, response);
}

// Locks accounts, fills the server's disk for a moment, or kills the server.
void tst_ProcesosAlAzar::Estorba(quint32 nSemilla)
{
    std::mt19937 azar(nSemilla);
    QElapsedTimer reloj;
    reloj.start();
    const int nMilisegundos = AlAzar::Veces(8000);
    m_pEnsayo->m_servidor.m_bGuardaAvisos = true;
    for (int i = 1; reloj.elapsed() < nMilisegundos || (m_nHechas <= 10 && !reloj.hasExpired(60000)); i++) {
        unsigned int nTransaccion = 0;
        if (m_pEnsayo->m_pRaiz->IniciarTransaccion("Estorbo", &nTransaccion)) {
            m_pEnsayo->Cambia("CUENTAS", azar() % Cuentas + 1, {{"NAME", QString::number(i)}}, nTransaccion);
            QTest::qWait(int(i % 8 == 5 ? EsperaDelServidor + azar() % 1000 : azar() % 150));
            if (i % (m_bMata ? 8 : 4) == 3) {
                m_pEnsayo->m_servidor.PonSitio(int(1000 + azar() % 100000));             // always enough for a line of text
                QTest::qWait(int(azar() % 200));
                m_pEnsayo->m_servidor.PonSitio(-1);
            }
            if (m_bMata && i % 8 == 7) {
                if (i % 24 == 23)
                    m_pEnsayo->m_servidor.Para();        // after several crashes the server would drop the process
                else
                    m_pEnsayo->m_servidor.Mata();
                QVERIFY(m_pEnsayo->m_servidor.Empieza());
            }
            if (azar() % 2)
                (void) m_pEnsayo->m_pRaiz->FinalizarTransaccion(nTransaccion);
            else
                (void) m_pEnsayo->m_pRaiz->AbortarTransaccion(nTransaccion);
        }
        QTest::qWait(int(azar() % 100));
    }
}

// --- The effects of the runs

QHash<QString, int> tst_ProcesosAlAzar::Cuenta(char const *pszTabla) const
{
    QHash<QString, int> veces;
    for (QString const &szNombre : m_pEnsayo->Columna(pszTabla).split(", "))
        veces[szNombre]++;
    return veces;
}

void tst_ProcesosAlAzar::PonFicheros(QList<Cambio> const &cambios) const
{
    static const QHash<char, char const *> deben {{'m', ".nuevo"}, {'r', ".nuevo"}, {'b', ".suelto"}, {'k', ".original"}};
    for (Cambio const &cambio : cambios) {
        if (char const *pszClase = deben.value(cambio.cQue)) {
            QFile fichero(m_pCarpeta->filePath(cambio.szMarca + pszClase));
            QVERIFY(fichero.open(QIODevice::WriteOnly) && fichero.write(cambio.szMarca.toLatin1()) > 0);
        }
    }
}

// Returns how often the change was made; -1: neither made nor undone.
int tst_ProcesosAlAzar::VecesHecho(Cambio const &cambio) const
{
    const auto hay = [&](char const *pszClase) { return QFile::exists(m_pCarpeta->filePath(cambio.szMarca + pszClase)); };
    if (cambio.cQue == 'm' || cambio.cQue == 'r')
        return hay(".nuevo") == hay(".hecho") ? -1 : hay(".hecho");
    if (cambio.cQue == 'b')
        return !hay(".suelto");
    if (cambio.cQue == 'k')
        return hay(".copia");
    QFile fichero(m_pCarpeta->filePath(cambio.szMarca.section('.', 0, -2)));
    return fichero.open(QIODevice::ReadOnly) ? fichero.readAll().split('\n').count(cambio.szMarca.toLatin1()) : 0;
}

QString tst_ProcesosAlAzar::Descuadre(Obra const &obra, int *pnHechas)
{
    const int nVeces = m_notas.value(obra.notas.first());
    QStringList malas;
    const auto exige = [&](bool bBien, QString const &szQue) {
        if (!bBien)
            malas.append(szQue);
    };
    const bool bEncargada = obra.szEncargo.isEmpty() || m_notas.value(obra.szEncargo);
    exige(nVeces <= 1 + obra.nSies && (nVeces || !obra.bHecha || !bEncargada), "times");
    for (QString const &szNota : obra.notas)
        exige(m_notas.value(szNota) == nVeces, szNota);
    for (QString const &szRota : obra.rotas)
        exige(!m_notas.value(szRota), szRota);
    for (QString const &szApunte : obra.apuntes)
        exige(m_apuntes.value(szApunte) == nVeces, szApunte);
    for (QString const &szRemota : obra.remotas)
        exige(m_lejanas.value(szRemota) <= 1 + obra.nSies && m_notas.value(szRemota) <= m_lejanas.value(szRemota), "remote " + szRemota);
    for (Cambio const &cambio : obra.cambios) {
        const int nDebe = cambio.cQue == 'l' ? nVeces : cambio.cQue == 'r' ? 0 : qMin(nVeces, 1);
        exige(VecesHecho(cambio) == nDebe && (cambio.cQue == 'l' || m_notas.value(cambio.szMarca) == nDebe),
              QStringLiteral("%1%2 %3 times").arg(cambio.cQue).arg(cambio.szMarca).arg(VecesHecho(cambio)));
    }
    for (int i = 1; i <= Cuentas; i++) {
        m_aApuntado[i] += nVeces * obra.aApuntado[i];
        m_aVeces[i] += nVeces * obra.aVeces[i];
    }
    *pnHechas += nVeces;
    if (malas.isEmpty())
        return QString();
    return QStringLiteral("%1 in mode %2: %3 times, answer %4, %5 yes: %6").arg(obra.notas.first()).arg(obra.nModo).arg(nVeces).arg(obra.bHecha).arg(obra.nSies).arg(malas.join(", "));
}

// Returns the differences between what the script should have left and what is there. A change to a file
// belongs to the open transaction, or else to the next one, and must exist as often as this transaction is
// stored. There are exceptions: once the run or a process that it has called has committed, changes between two
// transactions are permanent at once. So are changes in a transaction that the script itself rolls back. If a
// called process fails, only its own changes are undone.
QString tst_ProcesosAlAzar::Descuadre(Guion const &guion)
{
    struct Hecho
    {
        Cambio cambio;
        int nTransaccion;                                // number of the open transaction, or else of the next one
        bool bDentro;
    };
    QList<Hecho> hechos;
    QString szFines;                                     // how each transaction ends, as in PLAN; "p": a called process
    bool bAbierta = false;
    for (int i = 0; i < guion.szPlan.size(); i++) {
        const char c = guion.szPlan[i].toLatin1();
        const bool bLlama = c == 'p' || c == 's';
        if (!strchr("()ux", c))
            hechos.append({{c, guion.szMarca + Marca(i)}, szFines.size(), bAbierta || bLlama});
        if (c == ')' || c == 'u' || (c == 'x' && bAbierta) || (bLlama && !bAbierta))
            szFines += bLlama ? 'p' : c;
        bAbierta = c == '(' || (bAbierta && !strchr(")ux", c));
    }
    if (bAbierta)
        szFines += ')';

    const auto esNota = [](Hecho const &hecho) { return strchr("nps", hecho.cambio.cQue) != nullptr; };
    QVector<int> veces(szFines.size() + 1, guion.bHecho);                    // times that each transaction was stored; last: bHecho
    for (int n = 0; n < szFines.size(); n++) {
        const auto it = std::find_if(hechos.cbegin(), hechos.cend(), [&](Hecho const &hecho) { return hecho.nTransaccion == n && esNota(hecho); });
        veces[n] = m_notas.value(it->cambio.szMarca);
    }
    const auto siguiente = [&](int n) {                  // for the next transaction that the script itself commits
        const int nCual = szFines.indexOf(')', n);
        return nCual < 0 ? veces.last() : veces[nCual];
    };
    const auto anterior = [&](int n, int nSinElla) {
        const int nCual = n > 0 ? szFines.lastIndexOf(')', n - 1) : -1;
        return nCual < 0 ? nSinElla : veces[nCual];
    };
    QStringList malas;
    for (int n = 0; n < szFines.size(); n++) {
        const int nMinimo = szFines[n] == ')' && guion.bHecho, nMaximo = szFines[n] == ')' || szFines[n] == 'p' ? anterior(n, 1 + guion.nSies) : 0;
        if (veces[n] < nMinimo || veces[n] > nMaximo)
            malas.append(QStringLiteral("transaction %1 %2 times").arg(n).arg(veces[n]));
    }
    for (Hecho const &hecho : qAsConst(hechos)) {
        const char c = hecho.cambio.cQue;
        int n = hecho.nTransaccion;
        while (!hecho.bDentro && szFines.mid(n, 1) == "p" && !veces[n])
            n++;
        // The called process may have been done in one attempt, but not in the next.
        const bool bOtroEntretanto = !hecho.bDentro && guion.nSies && szFines.contains('p');
        const bool bAlgoFirme = std::any_of(veces.cbegin(), veces.cbegin() + n, [](int nVeces) { return nVeces > 0; });
        const bool bExacto = esNota(hecho) || c == 'c' || (szFines.size() > n && szFines[n] != 'u' && (hecho.bDentro || !bAlgoFirme) && !bOtroEntretanto);
        const int nMinimo = bExacto ? veces[n] : siguiente(n), nMaximo = bExacto ? veces[n] : anterior(n, INT_MAX);
        if (c == 'c')
            m_aVeces[1 + hecho.cambio.szMarca.section('.', -1).toInt() % Cuentas] += veces[n];
        else if (c == 'p' || c == 's')
            m_aVeces[1] += veces[n];
        if (c == 'c')
            continue;
        const int nHechos = esNota(hecho) ? m_notas.value(hecho.cambio.szMarca) : VecesHecho(hecho.cambio);
        const bool bVarias = esNota(hecho) || c == 'l';
        if (nHechos < (bVarias ? nMinimo : qMin(nMinimo, 1)) || nHechos > (bVarias ? nMaximo : qMin(nMaximo, 1)))
            malas.append(QStringLiteral("%1%2 %3 times for %4 to %5").arg(c).arg(hecho.cambio.szMarca).arg(nHechos).arg(nMinimo).arg(nMaximo));
    }
    if (malas.isEmpty())
        return QString();
    return QStringLiteral("%1 %2 in mode %3, answer %4, %5 yes: %6").arg(guion.szMarca, guion.szPlan).arg(guion.nModo).arg(guion.bHecho).arg(guion.nSies).arg(malas.join(", "));
}

QString tst_ProcesosAlAzar::Descuadres(int *pnHechas)
{
    m_notas = Cuenta("DIARIO");
    m_apuntes = Cuenta("APUNTES");
    m_lejanas = Cuenta("SIN_TRIGGER");
    std::fill(std::begin(m_aApuntado), std::end(m_aApuntado), 0);
    std::fill(std::begin(m_aVeces), std::end(m_aVeces), 0);
    QStringList malas;
    for (Obra const &obra : qAsConst(m_obras))
        malas.append(Descuadre(obra, pnHechas));
    for (Guion const &guion : qAsConst(m_guiones))
        malas.append(Descuadre(guion));
    malas.removeAll(QString());
    malas = malas.mid(qMin(malas.size(), m_nEnDuda.load()));
    if (!m_bMata) {
        for (QFileInfo const &fichero : QDir(m_pCarpeta->path()).entryInfoList(QDir::Files)) {
            if (fichero.size() == 0)
                malas.append("a file without a line: " + fichero.fileName());
        }
        const QStringList apartados = Temporales();
        for (QString const &szApartado : apartados) {
            if (!m_temporales.contains(szApartado))
                malas.append("put aside and left: " + szApartado + ' ' + QDir(QDir::tempPath() + '/' + szApartado).entryList(QDir::Files).join(' '));
        }
    }
    QStringList saldos, veces;
    for (int i = 1; i <= Cuentas; i++) {
        saldos.append(QString::number(m_aApuntado[i]));
        veces.append(QString::number(m_aVeces[i]));
    }
    for (auto const &[pszCampo, debe] : {std::pair("SALDO", saldos), std::pair("VECES", veces)}) {
        const QString szHay = m_pEnsayo->Columna("CUENTAS", pszCampo);
        if (szHay != debe.join(", "))
            malas.append(QStringLiteral("%1 %2 for %3").arg(pszCampo, szHay, debe.join(", ")));
    }
    return malas.join('\n');
}

void tst_ProcesosAlAzar::todoONada()
{
    QFETCH(quint32, semilla);
    m_bMata = semilla % 2;
    m_pEnsayo = std::make_unique<Ensayo>();
    m_pCarpeta = std::make_unique<QTemporaryDir>();
    QVERIFY(m_pEnsayo->Abre());
    for (int i = 0; i < Cuentas; i++)
        QCOMPARE(m_pEnsayo->Alta("CUENTAS", {{"NAME", QString("Cuenta")}}), 0);
    // The branch owns the new object.
    SetAppGlobalForJavaScript(new VCKorlanAppClientObjectForScript(m_pEnsayo->m_pRaiz, m_pEnsayo->m_pRaiz));
    const auto retira = qScopeGuard([] { SetAppGlobalForJavaScript(nullptr); });
    QScriptEngine().evaluate("'' + 0");
    QVERIFY(Corre("GUION", 2, {{"PLAN", "u"}, {"MARCA", "nada"}}, nullptr));
    m_obras.clear();
    m_guiones.clear();
    m_temporales = Temporales();
    m_nHechas = m_nEnDuda = 0;
    m_bFin = false;

    std::vector<std::unique_ptr<QThread>> hilos;
    for (int i = 0; i < 3; i++)
        hilos.emplace_back(QThread::create([=] { Trabaja(semilla, i); }));
    if (!m_bMata) {
        hilos.emplace_back(QThread::create([=] {
            Estorba(semilla);
            m_bFin = true;
        }));
    }
    for (auto const &pHilo : hilos)
        pHilo->start();
    if (m_bMata)                                         // only this thread may start a server
        Estorba(semilla);
    else
        Trabaja(semilla, 3);
    m_bFin = true;
    for (auto const &pHilo : hilos)
        QTRY_VERIFY_WITH_TIMEOUT(pHilo->isFinished(), 60000);
    QTRY_VERIFY_WITH_TIMEOUT(!GetGestorMultitarea()->HayThreadsEjecutandose(), 60000);
    QTRY_COMPARE_WITH_TIMEOUT(m_pEnsayo->Cola(), QString("0 / /"), 60000);

    int nHechas = 0;
    const QString szDescuadres = Descuadres(&nHechas);
    QVERIFY2(szDescuadres.isEmpty(), qPrintable('\n' + szDescuadres));
    QVERIFY(nHechas > 10);
    QVERIFY(GetGestorMultitarea()->Termina());
    m_pEnsayo.reset();
}

int main(int argc, char **argv)
{
    QApplication app(argc, argv);
    Ensayo::EscribeSiLoPiden(CreaProcesosAlAzar);
    const QTemporaryDir temporal;                        // for this program and its servers
    qputenv("TMPDIR", temporal.path().toLocal8Bit());
    tst_ProcesosAlAzar prueba;
    return QTest::qExec(&prueba, argc, argv);
}
#include "tst_procesosalazar.moc"
