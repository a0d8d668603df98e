#pragma once
#include "model/values/vcidentificadorref.h"
#include <QMutex>
#include <QPrinter>
#include <QPrinterInfo>
#include <map>

class VCMapCaja;

// Assigns a printer of this machine to each logical printer, as reports only name logical ones. The user's assignments are
// stored in the user's folder, in a file for each project of each server. GUI thread; only GetNombrePrinter(),
// GetPaperSource() and the static functions can be called on any thread.
class VCGestorImpresorasLogicas
{
public:
    virtual ~VCGestorImpresorasLogicas() = default;

    // Ignores projects without logical printers.
    void RegistrarProyecto(QString const &szServidor, VCMapCaja const *pCaja);
    void LoadPrintersProyecto(QString const &szServidor, QString const &szCaja);
    bool SavePrintersProyecto(QString const &szServidor, QString const &szCaja) const;
    void SaveAll();                                       // saves all registered projects if something has changed
    QStringList const &GetServidores() const { return m_aszServidores; }    // servers of the registered projects
    QStringList const &GetCajas() const { return m_aszCajas; }              // their boxes, in the same order

    // The pointer is valid until the assignment changes. Null: there is none, or the printer isn't installed at the moment.
    QPrinterInfo const *GetPrinter(VCIdentificadorRef const &impresora) const;
    QString GetNombrePrinter(VCIdentificadorRef const &impresora) const;     // also of one that isn't installed; empty: none
    QPrinter::PaperSource GetPaperSource(VCIdentificadorRef const &impresora) const;
    void AddPrinter(VCIdentificadorRef const &impresora, QPrinterInfo const &info, QPrinter::PaperSource eBandeja);
    void RemovePrinter(VCIdentificadorRef const &impresora);
    int GetNumeroPrintersProyecto(QString const &szCaja) const;
    void CalculaListaProyectos(QStringList &aszCajas) const;                 // appends the boxes with assignments

    static bool SystemBuscarPrinter(QString const &szNombre, QPrinterInfo &info);
    static void GetPathDir(QString const &szServidor, QString &szPath);
    static QString GetVil(QString const &szCaja);

private:
    // Contains the printer's name, so that the assignment remains if the printer isn't available for some time.
    struct Asignada {
        QString szNombre;
        int nBandeja;                                     // QPrinter::PaperSource, or the value from an older file
        mutable QPrinterInfo info;
    };
    mutable QMutex m_mutex;                               // locked to change the next one, or to read it on another thread
    std::map<VCIdentificadorRef, Asignada> m_asignadas;
    QStringList m_aszServidores;
    QStringList m_aszCajas;
    bool m_bModificado = false;                           // true: changed by the user since the last save
};

VCGestorImpresorasLogicas *GetGestorImpresorasLogicas();
