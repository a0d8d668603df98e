// Processes made at random that call one another, here, on the server and in its queue, or for a request from the web, over records that somebody else holds for
// a while, on a server that is killed now and then. Each has done all of its work once, or nothing; all when it answered yes.
#include "azar.h"
#include "background/vcgestormultitareaclient.h"
#include "ensayo.h"
#include "processes/vcrunvariables.h"
#include "services/http/vchttprequestkorlan.h"
#include "services/http/vchttpresponse.h"
#include <QApplication>
#include <atomic>

using T = EMITipoMapObjeto;

static constexpr int Cuentas = 4;
static constexpr int nRondas = 3;
static constexpr int EsperaDelServidor = 2000;           // milliseconds until it calls a record busy

// --- The processes -----------------------------------------------------------------------------------------------------

namespace {

enum EPaso { eNota, eApunte, eNegado, eCambia, eLinea, eMueve, eBorra, eRoto, eRemota, eLlama, eLlamaAlServidor, eEncola };
struct Paso
{
    EPaso ePaso;
    int n;                                               // account, or process to be called
};
using Pasos = QList<Paso>;

// Some for each seed, the same in the program that writes the boxes. Each calls only those before it, so that they end.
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
    // What a run does once can't be done again: it is noted only when it was.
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
    case eMueve: return "RenombrarFichero | CARPETA + " + baMarca + " + \".nuevo\" | CARPETA + " + baMarca + " + \".hecho\" | OK\n" + nota("If | OK");
    case eBorra: return "EliminarFichero | CARPETA + " + baMarca + " + \".suelto\" | OK\n" + nota("If | OK");
    case eRoto: return "CrearManejadorObjeto | m | ROTO\nSetVariableLocalObjeto | m | MARCA | " + baMarca + "\nDispararObjeto | m | 0\n";
    case eRemota: return "SetVariableLocal | HECHA | rfc:TALLER.ANOTA_LEJOS(SERVIDOR, \"ana\", \"\", " + baMarca + ")\n" + nota("If | HECHA = \"si\"");
    case eLlama: return llama("0");
    case eLlamaAlServidor: return llama("2");
    case eEncola: return llama("3");
    }
    return QByteArray();
}

QByteArray Marca(int nPaso) { return "." + QByteArray::number(nPaso); }

// Its note and what it has done to the account must go, and nothing else.
constexpr char szScriptRoto[] = R"(
var nota = new VRegister(theRoot), cuentas = new VRegisterList(theRoot);
theRoot.beginTrans('roto');
nota.setTable('TALLERDAT/DIARIO'); nota.setField('NAME', theRoot.varToString('MARCA')); nota.addRegister();
cuentas.setTable('TALLERDAT/CUENTAS'); cuentas.load('ID', [1]);
var cuenta = cuentas.readLockingAt(0);
cuenta.setField('VECES', cuenta.fieldToInt('VECES') + 1); cuenta.modifyRegister();
throw 'roto';)";

void CreaProcesosAlAzar(VCMapCaja *, VCMapCaja *pCaja)
{
    Campo(Tabla("CUENTAS"), EMITipoCampo::Numerico, "VECES", "Veces", 5);
    VCMapObjeto *pRoto = Proceso(pCaja, "ROTO", "ROTO");
    Variable(pRoto, "MARCA", EMITipoVariable::Alfabetico);
    pRoto->SetDataPropiedad(FilaProceso::Lenguaje, static_cast<signed char>(1));
    QString szFichero = Fichero(pCaja, "js/roto.js", szScriptRoto);
    pCaja->PonerMacrosJavaScript_Path(szFichero);
    pRoto->SetDataPropiedad(FilaProceso::FicheroScript, szFichero);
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
    VCMapObjeto *pLejos = Nuevo(pCaja, EMITipoMapObjeto::Funcion, "ANOTA_LEJOS");
    pLejos->SetDataPropiedad(FilaFuncion::Parametro1, Variable(pLejos, "MARCA", EMITipoVariable::Alfabetico)->GetIdentificador());
    Escribe(pLejos, "CrearNuevaFichaMemoria | nota | SIN_TRIGGER\n    ModificarCampo | NAME | MARCA\nAltaFicha | nota\nSetDatoRetornoProceso | \"si\"");
    pLejos->SetEstilos(VCMapObjeto::EjecutableRemoto);
}

// What a run leaves. What it has queued is a run of its own.
struct Obra
{
    bool bHecha;                                         // as the answer says; else it may be
    int nModo;
    QStringList notas, rotas, apuntes, lineas, movidos, borrados, remotas;
    int aApuntado[Cuentas + 1] = {}, aVeces[Cuentas + 1] = {};
};

void Calcula(int nProceso, QString const &szMarca, Obra &obra, QList<Obra> &encoladas, bool bAqui)
{
    // In the background nobody is asked whether to begin again behind what stands.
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
        case eRoto: obra.rotas.append(szSuya); break;
        case eCambia: obra.aVeces[paso.n]++; break;
        case eLinea:
            if (bAqui)
                obra.lineas.append(szSuya);
            break;
        case eMueve:
        case eBorra:                                     // the files are there for runs on this side alone
            if (bAqui) {
                if (paso.ePaso == eBorra)
                    dejaAlgo();
                (paso.ePaso == eMueve ? obra.movidos : obra.borrados).append(szSuya);
                obra.notas.append(szSuya);
            }
            break;
        case eRemota:
            dejaAlgo();
            obra.remotas.append(szSuya);
            break;
        case eLlama:
        case eLlamaAlServidor: Calcula(paso.n, szSuya, obra, encoladas, bAqui && paso.ePaso == eLlama); break;
        case eEncola: {
            dejaAlgo();
            Obra encolada;
            encolada.bHecha = obra.bHecha;
            encolada.nModo = 3;
            Calcula(paso.n, szSuya, encolada, encoladas, false);
            encoladas.append(encolada);
        }
        }
    }
}

}

// --- The trial ---------------------------------------------------------------------------------------------------------

class tst_ProcesosAlAzar : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase();
    void todoONada_data() { AlAzar::Rondas(nRondas); }
    void todoONada();

private:
    void Trabaja(quint32 nSemilla, int nHilo);
    void PideEnLaWeb(int nProceso, QString const &szMarca) const;
    void Estorba(quint32 nSemilla);
    QHash<QString, int> Cuenta(char const *pszTabla) const;

    std::unique_ptr<Ensayo> m_pEnsayo;
    QTemporaryDir m_carpeta;
    std::atomic<bool> m_bFin {false};
    std::atomic<int> m_nHechas {0};                      // runs that have certainly been done
    std::atomic<int> m_nEnDuda {0};                      // runs of which nobody knows whether they were committed: the user is told
    QMutex m_mutex;
    QList<Obra> m_obras;
};

void tst_ProcesosAlAzar::initTestCase()
{
    CreateGestorMultitarea();
    connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput3, this, [this](QString const &sz) { m_nEnDuda += sz.contains("no ha confirmado"); }, Qt::DirectConnection);
}

// One process after another, wherever they may run.
void tst_ProcesosAlAzar::Trabaja(quint32 nSemilla, int nHilo)
{
    std::mt19937 azar(nSemilla * 10 + quint32(nHilo));
    const int nPrimero = int(nSemilla - AlAzar::Semillas(nRondas).front()) * CadaVez;
    for (int i = 0; !m_bFin; i++) {
        const int nProceso = nPrimero + int(azar() % CadaVez), nModo = int(azar() % 5);
        const QString szMarca = QStringLiteral("%1-%2-%3").arg(nSemilla).arg(nHilo).arg(i);
        const VCProcesadorDestroyer p(m_pEnsayo->m_pRaiz->CreaProcesadorSinOrigen(Ensayo::Objeto(T::Proceso, Id(nProceso))));
        p->m_pRunVariables->SetDato(VCIdentificadorPrimario("MARCA"), VCDato(szMarca));
        p->m_pRunVariables->SetDato(VCIdentificadorPrimario("CARPETA"), VCDato(m_carpeta.path() + '/'));
        p->m_pRunVariables->SetDato(VCIdentificadorPrimario("SERVIDOR"), VCDato(m_pEnsayo->m_servidor.GetUrl()));
        Obra obra;
        QList<Obra> encoladas;
        Calcula(nProceso, szMarca, obra, encoladas, nModo < 2);
        for (QString const &szFichero : obra.movidos)
            QVERIFY(QFile(m_carpeta.filePath(szFichero + ".nuevo")).open(QIODevice::WriteOnly));
        for (QString const &szFichero : obra.borrados)
            QVERIFY(QFile(m_carpeta.filePath(szFichero + ".suelto")).open(QIODevice::WriteOnly));
        bool bHecho = false;
        switch (nModo) {
        case 0: bHecho = p->EjecutarProceso(p->m_pMOMain, nullptr, nullptr); break;
        case 1: bHecho = p->EjecutarProcesoPlano2(p->m_pMOMain, VCIdentificadorRef()); break;
        case 2: bHecho = p->EjecutarProcesoPlano3(p->m_pMOMain, true); break;
        case 3: bHecho = p->EjecutarProcesoPlano4(p->m_pMOMain, true); break;
        case 4: PideEnLaWeb(nProceso, szMarca); break;    // the answer doesn't tell
        }
        obra = Obra();
        obra.bHecha = bHecho;
        obra.nModo = nModo;
        encoladas.clear();
        Calcula(nProceso, szMarca, obra, encoladas, nModo < 2);
        QMutexLocker cierre(&m_mutex);
        m_obras += encoladas;
        m_obras.append(obra);
        cierre.unlock();
        m_nHechas += obra.bHecha;
        QThread::msleep(azar() % 200);
    }
}

void tst_ProcesosAlAzar::PideEnLaWeb(int nProceso, QString const &szMarca) const
{
    VCHttpRequestKorlan request(nullptr);
    VCHttpResponse response(nullptr);
    request.SetUri('/' + QString(Id(nProceso)));
    request.m_GET.insert("MARCA", szMarca);
    request.m_GET.insert("CARPETA", m_carpeta.path() + '/');
    request.m_GET.insert("SERVIDOR", m_pEnsayo->m_servidor.GetUrl());
    m_pEnsayo->m_pRaiz->ServerRunProcesaHttpRequest(request, response);
}

// Somebody else works with the accounts, and the server dies, or its disk is full for a moment.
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
            if (i % 8 == 3) {
                m_pEnsayo->m_servidor.PonSitio(int(azar() % 100000));
                QTest::qWait(int(azar() % 200));
                m_pEnsayo->m_servidor.PonSitio(-1);
            }
            if (i % 8 == 7) {
                if (i % 24 == 23)
                    m_pEnsayo->m_servidor.Para();        // dying again and again it would drop the work that it dies of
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

QHash<QString, int> tst_ProcesosAlAzar::Cuenta(char const *pszTabla) const
{
    QHash<QString, int> veces;
    for (QString const &szNombre : m_pEnsayo->Columna(pszTabla).split(", "))
        veces[szNombre]++;
    return veces;
}

void tst_ProcesosAlAzar::todoONada()
{
    QFETCH(quint32, semilla);
    m_pEnsayo = std::make_unique<Ensayo>();
    QVERIFY(m_pEnsayo->Abre());
    for (int i = 0; i < Cuentas; i++)
        QCOMPARE(m_pEnsayo->Alta("CUENTAS", {{"NAME", QString("Cuenta")}}), 0);
    m_obras.clear();
    m_nHechas = 0;
    m_bFin = false;

    std::vector<std::unique_ptr<QThread>> hilos;
    for (int i = 0; i < 3; i++) {
        hilos.emplace_back(QThread::create([=] { Trabaja(semilla, i); }));
        hilos.back()->start();
    }
    Estorba(semilla);
    m_bFin = true;
    for (auto const &pHilo : hilos)
        QTRY_VERIFY_WITH_TIMEOUT(pHilo->isFinished(), 60000);
    QTRY_VERIFY_WITH_TIMEOUT(!GetGestorMultitarea()->HayThreadsEjecutandose(), 60000);
    QTRY_COMPARE_WITH_TIMEOUT(m_pEnsayo->Cola(), QString("0 / /"), 60000);

    const QHash<QString, int> notas = Cuenta("DIARIO"), apuntes = Cuenta("APUNTES"), lejanas = Cuenta("SIN_TRIGGER");
    int aApuntado[Cuentas + 1] = {}, aVeces[Cuentas + 1] = {}, nHechas = 0;
    for (Obra const &obra : qAsConst(m_obras)) {
        const int nVeces = notas.value(obra.notas.first());
        const auto dice = [&] { return qPrintable(QStringLiteral("%1 in mode %2: %3 times, answer %4").arg(obra.notas.first()).arg(obra.nModo).arg(nVeces).arg(obra.bHecha)); };
        QVERIFY2(nVeces == 1 || (nVeces == 0 && !obra.bHecha), dice());
        for (QString const &szNota : obra.notas)
            QVERIFY2(notas.value(szNota) == nVeces, dice());
        for (QString const &szRota : obra.rotas)
            QVERIFY2(!notas.value(szRota), dice());
        for (QString const &szApunte : obra.apuntes)
            QVERIFY2(apuntes.value(szApunte) == nVeces, dice());
        nHechas += nVeces;
        for (int i = 1; i <= Cuentas; i++) {
            aApuntado[i] += nVeces * obra.aApuntado[i];
            aVeces[i] += nVeces * obra.aVeces[i];
        }
        for (QString const &szRemota : obra.remotas)
            QVERIFY2(lejanas.value(szRemota) <= 1 && notas.value(szRemota) <= lejanas.value(szRemota), dice());
        for (QString const &szMovido : obra.movidos) {
            const bool bHecho = QFile::exists(m_carpeta.filePath(szMovido + ".hecho")), bNuevo = QFile::exists(m_carpeta.filePath(szMovido + ".nuevo"));
            QVERIFY2(bHecho != bNuevo && (bHecho == bool(nVeces) || m_nEnDuda-- > 0), dice());
        }
        for (QString const &szLinea : obra.lineas) {
            QFile fichero(m_carpeta.filePath(szLinea.section('.', 0, -2)));
            const int nLineas = fichero.open(QIODevice::ReadOnly) ? fichero.readAll().split('\n').count(szLinea.toLatin1()) : 0;
            QVERIFY2(nLineas == 1 || (nLineas == 0 && !nVeces), dice());
        }
    }
    QVERIFY(nHechas > 10);
    QStringList saldos, veces;
    for (int i = 1; i <= Cuentas; i++) {
        saldos.append(QString::number(aApuntado[i]));
        veces.append(QString::number(aVeces[i]));
    }
    QCOMPARE(m_pEnsayo->Columna("CUENTAS", "SALDO"), saldos.join(", "));
    QCOMPARE(m_pEnsayo->Columna("CUENTAS", "VECES"), veces.join(", "));
    QVERIFY(GetGestorMultitarea()->Termina());
    m_pEnsayo.reset();
}

int main(int argc, char **argv)
{
    QApplication app(argc, argv);
    Ensayo::EscribeSiLoPiden(CreaProcesosAlAzar);
    tst_ProcesosAlAzar prueba;
    return QTest::qExec(&prueba, argc, argv);
}
#include "tst_procesosalazar.moc"
