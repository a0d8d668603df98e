/*
 * Opens the sample application through TallerPrueba and adds what tests of forms need. Records and
 * processors are created on the session m_pRaiz, and a second client is a run of the taller
 * program with the same URL. Abre() or AbreMuestras() has to succeed first; only then are messages
 * collected.
 */
#pragma once
#include "libZeltClientRunGui/tallerprueba.h"
#include "processes/vcprocesadorfichaclient.h"
#include "records/vcregistro.h"
#include "records/vcclientficha.h"

// The sample application for tests of forms. Its functions load single records, and change or read them as another client.
// m_mensajes contains the messages to the user.
class TallerFormularios : public QObject, public TallerPrueba
{
public:
    // The base class is destroyed after the members of this class. If closing were left to it, a
    // message sent meanwhile would be appended to a list that is already gone.
    ~TallerFormularios() override { Cierra(); }           // while m_mensajes exists
    bool AbreMuestras()
    {
        m_bMuestras = true;
        return Abre();
    }
    bool Abre()
    {
        if (!TallerPrueba::Abre())
            return false;
        GetGestorMensajes()->Init(VCGestorMensajes::SalidaError, "Taller");
        connect(GetGestorMensajes(), &VCGestorMensajes::sigOutput3, this, [this](QString const &sz) { m_mensajes.append(sz); });
        return true;
    }
    // campo is what follows the URL on the command line. The caller doesn't pass the URL.
    int OtroClienteCambia(QStringList const &campo) { return QProcess::execute(Programa(), QStringList {"set", GetUrl()} + campo); }
    QString OtroClienteLee(QStringList const &campo)
    {
        QProcess otro;
        otro.start(Programa(), QStringList {"get", GetUrl()} + campo);
        // Waits for at most 30 seconds, Qt's default. The output is read afterwards, and trimmed()
        // removes the line break at its end.
        otro.waitForFinished();
        return QString::fromUtf8(otro.readAllStandardOutput()).trimmed();
    }

    static VCIdentificadorRef IdTabla(char const *pszTabla) { return Objeto(EMITipoMapObjeto::Tabla, pszTabla)->GetFullID(); }
    std::unique_ptr<VCClientFicha> Ficha(char const *pszTabla, char const *pszCodigo) const
    {
        auto pFicha = std::make_unique<VCClientFicha>(m_pRaiz, IdTabla(pszTabla));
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
    QString Guardado(char const *pszTabla, char const *pszCodigo, char const *pszRuta) const { return Texto(*Ficha(pszTabla, pszCodigo), pszRuta); }
    // Returns a processor for the form. pszCodigo: code of the record to edit; empty: a new record.
    VCProcesadorFichaClient *Procesador(char const *pszTabla, VCMapObjeto const *pFormulario, char const *pszCodigo) const
    {
        // Nothing here deletes the processor, so the caller has to pass it on or delete it.
        auto *pProcesador = new VCProcesadorFichaClient(m_pRaiz, IdTabla(pszTabla));
        pProcesador->InitObjetoMain(pFormulario);
        if (*pszCodigo)
            pProcesador->GetClientFicha()->BuscaLeeCodigo(pszCodigo, 0);
        else
            pProcesador->GetFicha()->InitContenidos();
        return pProcesador;
    }

    QStringList m_mensajes;

private:
    // Hides the function of the base class, because the arguments of a process are strings and not
    // a QUrl.
    QString GetUrl() const { return TallerPrueba::GetUrl().toString(); }
    static QString Programa() { return qEnvironmentVariable("BIN") + "/taller"; }
};
