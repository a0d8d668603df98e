/*
 * Brings the sample application up for a test and gives access to it from two sides. Abre() has
 * the taller program write the data, starts the server and connects this client; m_pRaiz and
 * m_szUrl are set there, so it must have returned true before the other functions are used.
 * Ficha() and Procesador() then work inside this client's session, while OtroCliente() and
 * OtroClienteLee() run taller as a separate process.
 */
#pragma once
#include "boxes/vcmapestibador.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "catalogue/tabla.h"
#include "model/vcgestormensajes.h"
#include "platform/server/servidorprueba.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcregistro.h"
#include "protocol/vckrtlclientsocket.h"
#include "services/vcgestorenganchesclient.h"
#include "session/vcclientficha.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrunapp.h"
#include "session/vcmainsucursalrundata.h"

// The sample application with its records on a server of its own, open in this client. Messages are kept, not shown.
class TallerAbierto : public QObject
{
public:
    bool Abre()
    {
        // Child processes inherit the environment, so HOME has to be changed before the first of
        // them starts.
        qputenv("HOME", m_casa.path().toLocal8Bit());
        VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = true;
        // The data must exist before the server starts. If the program fails, || leaves Empieza()
        // uncalled.
        if (QProcess::execute(Programa(), {"data", m_servidor.GetSenda("")}) != 0 || !m_servidor.Empieza())
            return false;
        m_szUrl = QString(m_servidor.GetUrl()).replace("krtl://", "krtl://ana:@") + "/TALLER";
        QString szServidor, szUsuario, szClave, szCaja, szNombre;
        unsigned int nInstancia = 0;
        // The two calls report in opposite ways: here true is the failure, with Conectar() below
        // it is false.
        if (GetGestorEnganchesClient()->RemotoRunConectar(QUrl(m_szUrl), szServidor, szUsuario, szClave, nInstancia, szCaja, szNombre, nullptr))
            return false;
        m_pRaiz = new VCMainSucursalRunApp(nullptr);      // the registry's
        unsigned short nError = 0;
        if (!m_pRaiz->Conectar(szServidor, szClave, nInstancia, szCaja, &nError, true, nullptr))
            return false;
        GetGestorSucursalesRun()->m_pRaiz = m_pRaiz;
        GetGestorMensajes()->Init(VCGestorMensajes::SalidaError, "Taller");
        // Connected last, so messages sent while the client connects aren't in m_mensajes.
        connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput3, this, [this](QString const &sz) { m_mensajes.append(sz); });
        return true;
    }
    // What another client does.
    int OtroCliente(QStringList const &argumentos) { return QProcess::execute(Programa(), argumentos); }
    QString OtroClienteLee(QString const &szTabla, QString const &szCodigo, QString const &szCampo)
    {
        QProcess otro;
        otro.start(Programa(), {"get", m_szUrl, szTabla, szCodigo, szCampo});
        otro.waitForFinished();
        return QString::fromUtf8(otro.readAllStandardOutput()).trimmed();
    }

    VCIdentificadorRef IdTabla(char const *pszTabla) const
    {
        // Tables are looked up in TALLERDAT, the other objects in TALLER; that is why Objeto()
        // can't be used here.
        return GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, "TALLERDAT", QString::fromLatin1(pszTabla))->GetFullID();
    }
    VCMapObjeto *Objeto(EMITipoMapObjeto eTipo, char const *pszID) const { return GetEstibador()->GetObjeto(eTipo, "TALLER", QString::fromLatin1(pszID)); }
    std::unique_ptr<VCClientFicha> Ficha(char const *pszTabla, char const *pszCodigo) const
    {
        auto pFicha = std::make_unique<VCClientFicha>(m_pRaiz, IdTabla(pszTabla));
        // An empty code leaves the record unread. pszCodigo is dereferenced, so it mustn't be
        // null.
        if (*pszCodigo)
            pFicha->BuscaLeeCodigo(pszCodigo, 0);
        return pFicha;
    }
    static QString Texto(VCClientFicha &ficha, char const *pszRuta)
    {
        VCDato dato;
        ficha.GetCampo(QString::fromLatin1(pszRuta), dato);
        return dato.GetTexto();
    }
    // Loads the record anew on each call, so text that is typed in an open form and not saved
    // isn't in the result.
    QString Guardado(char const *pszTabla, char const *pszCodigo, char const *pszRuta) const { return Texto(*Ficha(pszTabla, pszCodigo), pszRuta); }
    // With the record of that code, or a new one.
    VCProcesadorFichaClient *Procesador(char const *pszTabla, char const *pszFormulario, char const *pszCodigo) const
    {
        auto *pProcesador = new VCProcesadorFichaClient(m_pRaiz, IdTabla(pszTabla));
        pProcesador->InitObjetoMain(Objeto(EMITipoMapObjeto::Formulario, pszFormulario));
        if (*pszCodigo)
            pProcesador->GetClientFicha()->BuscaLeeCodigo(pszCodigo, 0);
        else
            pProcesador->GetFicha()->InitContenidos();
        return pProcesador;
    }

    ServidorPrueba m_servidor;
    QTemporaryDir m_casa;
    QString m_szUrl;
    VCMainSucursalRunApp *m_pRaiz = nullptr;
    QStringList m_mensajes;

private:
    static QString Programa() { return qEnvironmentVariable("BIN") + "/taller"; }
};
