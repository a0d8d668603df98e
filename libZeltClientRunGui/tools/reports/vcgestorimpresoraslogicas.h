#pragma once
#include "model/values/vcidentificadorref.h"
#include <QMutex>
#include <QPrinter>
#include <QPrinterInfo>
#include <map>

class VCMapCaja;

// Which printer of this machine each logical printer stands for. Reports name logical printers only; the user's choices lie
// in a file for each project of each server, below the user's folder. GUI thread; but GetNombrePrinter, GetPaperSource and
// the static ones any thread.
class VCGestorImpresorasLogicas
{
public:
    virtual ~VCGestorImpresorasLogicas() = default;

    // Projects without logical printers are left out.
    void RegistrarProyecto(QString const &szServidor, VCMapCaja const *pCaja);
    void LoadPrintersProyecto(QString const &szServidor, QString const &szCaja);
    bool SavePrintersProyecto(QString const &szServidor, QString const &szCaja) const;
    void SaveAll();                                       // of all registered projects, after a change
    QStringList const &GetServidores() const { return m_aszServidores; }    // one for each registered project …
    QStringList const &GetCajas() const { return m_aszCajas; }              // … and the identifier of its box

    // The registry's, until that assignment changes. Null: none, or its printer isn't installed just now.
    QPrinterInfo const *GetPrinter(VCIdentificadorRef const &impresora) const;
    QString GetNombrePrinter(VCIdentificadorRef const &impresora) const;     // also of one that isn't installed; empty: none
    QPrinter::PaperSource GetPaperSource(VCIdentificadorRef const &impresora) const;
    void AddPrinter(VCIdentificadorRef const &impresora, QPrinterInfo const &info, QPrinter::PaperSource eBandeja);
    void RemovePrinter(VCIdentificadorRef const &impresora);
    int GetNumeroPrintersProyecto(QString const &szCaja) const;
    void CalculaListaProyectos(QStringList &aszCajas) const;                 // appends those with assignments

    static bool SystemBuscarPrinter(QString const &szNombre, QPrinterInfo &info);
    static void GetPathDir(QString const &szServidor, QString &szPath);
    static QString GetVil(QString const &szCaja);

private:
    // By name: a printer that is away for a day keeps its place.
    struct Asignada {
        QString szNombre;
        int nBandeja;                                     // QPrinter::PaperSource, or what an older file holds
        mutable QPrinterInfo info;
    };
    mutable QMutex m_mutex;                               // held to change the next one, and to read it from another thread
    std::map<VCIdentificadorRef, Asignada> m_asignadas;
    QStringList m_aszServidores;
    QStringList m_aszCajas;
    bool m_bModificado = false;                           // by the user, since the last save
};

VCGestorImpresorasLogicas *GetGestorImpresorasLogicas();
