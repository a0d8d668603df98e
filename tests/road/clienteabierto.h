#pragma once
#include "controls/vcviewpvc.h"
#include "dialogosprueba.h"
#include "platform/server/lineamala.h"
#include "platform/server/servidorprueba.h"
#include "sesioncliente.h"
#include "vccliente.h"
#include "vcventanacliente.h"
#include <QMenu>
#include <QMenuBar>

// The client program with its window, connected to a real server. Its language is Spanish unless m_idioma is changed.
class ClienteAbierto
{
public:
    bool AbreTaller() { return Abre({}, "/TALLER"); }
    bool AbreMuestras() { return Abre({"--specimens"}, "/MUESTRAS"); }

    // Opens an application over a line that tests can slow down or silence. Other clients connect directly to the server.
    bool EntraPorLinea(QString const &szInstancia)
    {
        m_pLinea = std::make_unique<LineaMala>(m_servidor.m_nPuerto);
        return Entra(szInstancia);
    }
    // Ends the client and starts it again, with another application of the same server or with the same one.
    bool Entra(QString const &szInstancia)
    {
        m_szInstancia = szInstancia;
        QUrl url(GetUrl());
        if (m_pLinea)
            url.setPort(m_pLinea->nPuerto);
        return EntraEn(url);
    }
    bool EntraEn(QUrl const &url)
    {
        m_pCliente.reset();
        m_pCliente = std::make_unique<VCCliente>();
        m_pCliente->m_bDepurar = m_bDepurar;
        m_pCliente->m_app.SetCurrentLocale(m_idioma, false);
        VCDestino destino;
        return destino.Entra(m_pCliente->m_app, url) && m_pCliente->Abre(destino) && QTest::qWaitForWindowActive(Ventana());
    }

    VCVentanaCliente *Ventana() const { return m_pCliente->m_pVentana.get(); }
    VCPVControl *Control() const { return Ventana()->GetControlActual(); }
    // Returns the first entry with this text in the menu bar and its submenus; null if there is none.
    QAction *Entrada(QString const &szTexto) const { return Busca(Ventana()->menuBar()->actions(), szTexto); }
    // Triggers a menu entry and handles pending events.
    void Elige(QString const &szTexto) const
    {
        QAction *pEntrada = Entrada(szTexto);
        if (!pEntrada)
            qFatal("no entry %s", qPrintable(szTexto));
        pEntrada->trigger();
        QCoreApplication::processEvents();
    }
    // Returns a stored value, read by another client. campo: {TABLE, CODE, FIELD}.
    QString OtroClienteLee(QStringList const &campo) const
    {
        QProcess otro;
        otro.start(Taller(), QStringList {"get", GetUrl()} + campo);
        otro.waitForFinished();
        return QString::fromUtf8(otro.readAllStandardOutput()).trimmed();
    }
    int OtroClienteCambia(QStringList const &campo) const { return QProcess::execute(Taller(), QStringList {"set", GetUrl()} + campo); }
    int OtroClienteBorra(QString const &szTabla, unsigned int nDir) const
    {
        return QProcess::execute(Taller(), {"delete", GetUrl(), szTabla, QString::number(nDir)});
    }
    QString GetUrl() const { return m_servidor.GetUrl().replace("krtl://", "krtl://ana:@") + m_szInstancia; }

private:
    QTemporaryDir m_casa;                                 // must outlive m_pCliente, which saves its settings there

public:
    bool m_bDepurar = false;                              // like the option /debug; set it before opening
    QLocale m_idioma {"es_ES"};
    ServidorPrueba m_servidor;
    std::unique_ptr<LineaMala> m_pLinea;
    std::unique_ptr<VCCliente> m_pCliente;

private:
    static QString Taller() { return qEnvironmentVariable("BIN") + "/taller"; }
    static QAction *Busca(QList<QAction *> const &entradas, QString const &szTexto)
    {
        for (QAction *pEntrada : entradas) {
            if (!pEntrada->menu() && pEntrada->text().remove('&').section('\t', 0, 0) == szTexto)
                return pEntrada;
            if (QAction *pDentro = pEntrada->menu() ? Busca(pEntrada->menu()->actions(), szTexto) : nullptr)
                return pDentro;
        }
        return nullptr;
    }
    bool Abre(QStringList const &opciones, QString const &szInstancia)
    {
        qputenv("HOME", m_casa.path().toLocal8Bit());
        return QProcess::execute(Taller(), QStringList {"data", m_servidor.GetSenda("")} + opciones) == 0 && m_servidor.Empieza()
            && Entra(szInstancia);
    }

    QString m_szInstancia;
};
