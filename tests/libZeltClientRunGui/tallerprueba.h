#pragma once
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/registry/vcmapestibador.h"
#include "model/values/vcdato.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "platform/server/servidorprueba.h"
#include "processes/procesadorclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrunapp.h"

// A real server with the sample application and its records, and a client of it in this program.
class TallerPrueba
{
public:
    ~TallerPrueba() { Cierra(); }
    bool AbreMuestras()                                  // also the boxes of examples (muestras)
    {
        m_bMuestras = true;
        return Abre();
    }
    bool Abre()
    {
        qputenv("HOME", m_casa.path().toLocal8Bit());    // for the client's cache of boxes
        VCKrtlClientSocket::m_bSocketsEnvolventesAutomaticos = true;
        QStringList argumentos {"data", m_servidor.GetSenda("")};
        if (m_bMuestras)
            argumentos.append("--specimens");
        if (QProcess::execute(qEnvironmentVariable("BIN") + "/taller", argumentos) != 0 || !m_servidor.Empieza())
            return false;
        return Conecta();
    }
    // Closes the application if it is open, and opens it again with empty record caches.
    bool Conecta() { return Conecta(GetUrl()); }
    bool Conecta(QUrl const &url)
    {
        Cierra();
        QString szServidor, szUsuario, szClave, szCaja, szNombre;
        unsigned int nInstancia = 0;
        if (GetGestorEnganchesClient()->RemotoRunConectar(url, szServidor, szUsuario, szClave, nInstancia, szCaja, szNombre, nullptr))
            return false;
        m_pRaiz = new VCMainSucursalRunApp(nullptr);
        unsigned short nError = 0;
        GetGestorSucursalesRun()->m_pRaiz = m_pRaiz;
        if (!m_pRaiz->Conectar(szServidor, szClave, nInstancia, szCaja, &nError, true, nullptr))
            return false;
        GetEstibador()->ResolverPuntosDeInsercion();
        return true;
    }
    QUrl GetUrl() const { return QUrl(m_servidor.GetUrl().replace("krtl://", "krtl://ana:@") + (m_bMuestras ? "/MUESTRAS" : "/TALLER")); }
    void Cierra()
    {
        if (m_pRaiz)
            GetGestorSucursalesRun()->DeleteAllSucursalesRun();
        m_pRaiz = nullptr;
    }

    // Returns the object from the first of these boxes that has it, or null.
    static VCMapObjeto *Objeto(EMITipoMapObjeto eTipo, char const *pszID)
    {
        for (char const *pszCaja : {"MUESTRAS", "MUESTRASDAT", "TALLER", "TALLERDAT", "NORTE", "SUR"}) {
            if (VCMapObjeto *pObjeto = GetEstibador()->GetObjeto(eTipo, pszCaja, pszID))
                return pObjeto;
        }
        return nullptr;
    }
    // Returns the records that the index finds for valores, or all records if there are no values, in the order of the
    // index. pObjeto: the view that will show them, or null.
    VCProcesadorListaClient *Lista(char const *pszTabla, char const *pszIndice, VCMapObjeto const *pObjeto, QList<VCDato> const &valores = {}) const
    {
        VCMapObjeto const *pTabla = Objeto(EMITipoMapObjeto::Tabla, pszTabla);
        auto *pLista = static_cast<VCProcesadorListaClient *>(
            ProcesadorClient_CargarLista(m_pRaiz, pTabla->GetFullID(), VCIdentificadorPrimario(pszIndice), valores));
        if (pLista)
            pLista->InitObjetoMain(pObjeto);
        return pLista;
    }

    ServidorPrueba m_servidor;
    VCMainSucursalRunApp *m_pRaiz = nullptr;             // owned by GetGestorSucursalesRun()
    bool m_bMuestras = false;

private:
    QTemporaryDir m_casa;
};
