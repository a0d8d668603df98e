// Processes made at random that call one another, here, on the server and in its queue, or for a request from the web, over records that somebody else holds for
// a while, on a server that is killed now and then. Each has done all of its work once, or nothing; all when it answered yes.
// SEMILLA: another case. MILISEGUNDOS: how long each one works.
#include "background/vcgestormultitareaclient.h"
#include "ensayo.h"
#include "processes/vcrunvariables.h"
#include "services/http/vchttprequestkorlan.h"
#include "services/http/vchttpresponse.h"
#include <QApplication>
#include <atomic>
#include <random>

using T = EMITipoMapObjeto;

static constexpr int Cuentas = 4;

// --- The processes -----------------------------------------------------------------------------------------------------

namespace {

enum EPaso { eNota, eApunte, eNegado, eCambia, eLinea, eLlama, eLlamaAlServidor, eEncola };
struct Paso
{
    EPaso ePaso;
    int n;                                               // account, or process to be called
};
using Pasos = QList<Paso>;

// The same in the program that writes the boxes. Each calls only those before it, so that they end.
QList<Pasos> const &GetProcesos()
{
    static const QList<Pasos> procesos = [] {
        std::mt19937 azar(quint32(qEnvironmentVariableIntValue("SEMILLA")));
        const auto hasta = [&azar](int n) { return int(azar() % quint32(n)); };
        QList<Pasos> hechos;
        for (int i = 0; i < 16; i++) {
            Pasos pasos {{eNota, 0}};
            for (int n = 2 + hasta(4); n > 0; n--) {
                const EPaso ePaso = EPaso(hasta(i < 5 ? eLinea : eEncola + 1));
                pasos.append({ePaso, ePaso < eLlama ? hasta(Cuentas) + 1 : hasta(i)});
            }
            hechos.append(pasos);
        }
        return hechos;
    }();
    return procesos;
}

QByteArray Id(int nProceso) { return "AZAR_" + QByteArray::number(nProceso); }

QByteArray Instrucciones(Paso const &paso, QByteArray const &baMarca)
{
    const QByteArray n = QByteArray::number(paso.n);
    const auto llama = [&](char const *pszModo) {
        return "CrearManejadorObjeto | m | " + Id(paso.n) + "\nSetVariableLocalObjeto | m | MARCA | " + baMarca
            + "\nSetVariableLocalObjeto | m | CARPETA | CARPETA\nDispararObjeto | m | " + pszModo + '\n';
    };
    switch (paso.ePaso) {
    case eNota: return "CrearNuevaFichaMemoria | nota | DIARIO\n    ModificarCampo | NAME | " + baMarca + "\nAltaFicha | nota\n";
    case eApunte:
    case eNegado:
        return "CrearNuevaFichaMemoria | apunte | APUNTES\n    ModificarCampo | NAME | " + (paso.ePaso == eApunte ? baMarca : "\"niega\"")
            + "\n    ModificarCampo | CUENTAS | " + n + "\n    ModificarCampo | IMPORTE | 1\nAltaFicha | apunte\n";
    case eCambia: return "CargarLista | CUENTAS | ID | " + n + "\n    RecorrerListaLecturaEscritura\n        ModificarCampo | VECES | #VECES + 1\n";
    case eLinea: return "FicheroAbrir | f | CARPETA + MARCA | 3\n    FicheroGrabarLinea | f | " + baMarca + '\n';
    case eLlama: return llama("0");
    case eLlamaAlServidor: return llama("2");
    case eEncola: return llama("3");
    }
    return QByteArray();
}

QByteArray Marca(int nPaso) { return "." + QByteArray::number(nPaso); }

void CreaProcesosAlAzar(VCMapCaja *, VCMapCaja *pCaja)
{
    Campo(Tabla("CUENTAS"), EMITipoCampo::Numerico, "VECES", "Veces", 5);
    for (int i = 0; i < GetProcesos().size(); i++) {
        VCMapObjeto *pProceso = Proceso(pCaja, Id(i).constData(), Id(i).constData());
        pProceso->SetEstilos(VCMapObjeto::AccesibleWeb);
        Variable(pProceso, "MARCA", EMITipoVariable::Alfabetico);
        Variable(pProceso, "CARPETA", EMITipoVariable::Alfabetico);
        QByteArray baTexto;
        for (int n = 0; n < GetProcesos()[i].size(); n++)
            baTexto += Instrucciones(GetProcesos()[i][n], "MARCA + \"" + Marca(n) + '"');
        Escribe(pProceso, baTexto);
    }
}

// What a run leaves. What it has queued is a run of its own.
struct Obra
{
    bool bHecha;                                         // as the answer says; else it may be
    int nModo;
    QStringList notas, apuntes, lineas;
    int aApuntado[Cuentas + 1] = {}, aVeces[Cuentas + 1] = {};
};

void Calcula(int nProceso, QString const &szMarca, Obra &obra, QList<Obra> &encoladas, bool bAqui)
{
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
        case eCambia: obra.aVeces[paso.n]++; break;
        case eLinea:
            if (bAqui)
                obra.lineas.append(szSuya);
            break;
        case eLlama:
        case eLlamaAlServidor: Calcula(paso.n, szSuya, obra, encoladas, bAqui && paso.ePaso == eLlama); break;
        case eEncola: {
            if (obra.nModo & 1)
                obra.bHecha = false;                     // in the background nobody is asked whether to begin again behind it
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
    void todoONada_data();
    void todoONada();

private:
    void Trabaja(quint32 nSemilla, int nHilo);
    void PideEnLaWeb(int nProceso, QString const &szMarca) const;
    void Estorba(quint32 nSemilla);
    QHash<QString, int> Cuenta(char const *pszTabla) const;

    std::unique_ptr<Ensayo> m_pEnsayo;
    QTemporaryDir m_carpeta;
    std::atomic<bool> m_bFin {false};
    QMutex m_mutex;
    QList<Obra> m_obras;
};

void tst_ProcesosAlAzar::initTestCase()
{
    CreateGestorMultitarea();
}

// One process after another, wherever they may run.
void tst_ProcesosAlAzar::Trabaja(quint32 nSemilla, int nHilo)
{
    std::mt19937 azar(nSemilla * 10 + quint32(nHilo));
    for (int i = 0; !m_bFin; i++) {
        const int nProceso = int(azar() % quint32(GetProcesos().size())), nModo = int(azar() % 5);
        const QString szMarca = QStringLiteral("%1-%2-%3").arg(nSemilla).arg(nHilo).arg(i);
        const VCProcesadorDestroyer p(m_pEnsayo->m_pRaiz->CreaProcesadorSinOrigen(Ensayo::Objeto(T::Proceso, Id(nProceso))));
        p->m_pRunVariables->SetDato(VCIdentificadorPrimario("MARCA"), VCDato(szMarca));
        p->m_pRunVariables->SetDato(VCIdentificadorPrimario("CARPETA"), VCDato(m_carpeta.path() + '/'));
        bool bHecho = false;
        switch (nModo) {
        case 0: bHecho = p->EjecutarProceso(p->m_pMOMain, nullptr, nullptr); break;
        case 1: bHecho = p->EjecutarProcesoPlano2(p->m_pMOMain, VCIdentificadorRef()); break;
        case 2: bHecho = p->EjecutarProcesoPlano3(p->m_pMOMain, true); break;
        case 3: bHecho = p->EjecutarProcesoPlano4(p->m_pMOMain, true); break;
        case 4: PideEnLaWeb(nProceso, szMarca); break;    // the answer doesn't tell
        }
        Obra obra;
        obra.bHecha = bHecho;
        obra.nModo = nModo;
        QList<Obra> encoladas;
        Calcula(nProceso, szMarca, obra, encoladas, nModo < 2);
        QMutexLocker cierre(&m_mutex);
        m_obras += encoladas;
        m_obras.append(obra);
        cierre.unlock();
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
    m_pEnsayo->m_pRaiz->ServerRunProcesaHttpRequest(request, response);
}

// Somebody else works with the accounts, and the server dies, or its disk is full for a moment.
void tst_ProcesosAlAzar::Estorba(quint32 nSemilla)
{
    std::mt19937 azar(nSemilla);
    QElapsedTimer reloj;
    reloj.start();
    const int nMilisegundos = qMax(3000, qEnvironmentVariableIntValue("MILISEGUNDOS"));
    m_pEnsayo->m_servidor.m_bGuardaAvisos = true;
    for (int i = 1; reloj.elapsed() < nMilisegundos; i++) {
        unsigned int nTransaccion = 0;
        if (m_pEnsayo->m_pRaiz->IniciarTransaccion("Estorbo", &nTransaccion)) {
            m_pEnsayo->Cambia("CUENTAS", azar() % Cuentas + 1, {{"NAME", QString::number(i)}}, nTransaccion);
            QTest::qWait(int(azar() % 150));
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

void tst_ProcesosAlAzar::todoONada_data()
{
    QTest::addColumn<quint32>("semilla");
    const quint32 nPrimera = quint32(qEnvironmentVariableIntValue("SEMILLA")) * 100;
    for (quint32 n : {1, 2, 3})
        QTest::addRow("%u", nPrimera + n) << nPrimera + n;
}

void tst_ProcesosAlAzar::todoONada()
{
    QFETCH(quint32, semilla);
    m_pEnsayo = std::make_unique<Ensayo>();
    QVERIFY(m_pEnsayo->Abre());
    for (int i = 0; i < Cuentas; i++)
        QCOMPARE(m_pEnsayo->Alta("CUENTAS", {{"NAME", QString("Cuenta")}}), 0);
    m_obras.clear();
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

    const QHash<QString, int> notas = Cuenta("DIARIO"), apuntes = Cuenta("APUNTES");
    int aApuntado[Cuentas + 1] = {}, aVeces[Cuentas + 1] = {}, nHechas = 0;
    for (Obra const &obra : qAsConst(m_obras)) {
        const int nVeces = notas.value(obra.notas.first());
        const auto dice = [&] { return qPrintable(QStringLiteral("%1 in mode %2: %3 times, answer %4").arg(obra.notas.first()).arg(obra.nModo).arg(nVeces).arg(obra.bHecha)); };
        QVERIFY2(nVeces == 1 || (nVeces == 0 && !obra.bHecha), dice());
        for (QString const &szNota : obra.notas)
            QVERIFY2(notas.value(szNota) == nVeces, dice());
        for (QString const &szApunte : obra.apuntes)
            QVERIFY2(apuntes.value(szApunte) == nVeces, dice());
        nHechas += nVeces;
        for (int i = 1; i <= Cuentas; i++) {
            aApuntado[i] += nVeces * obra.aApuntado[i];
            aVeces[i] += nVeces * obra.aVeces[i];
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
