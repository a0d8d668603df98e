#pragma once
#include "vcmultifilerun.h"
#include <memory>

class QWidget;
class VCInstalacionInfo;
class VCMapCaja;
class VCProgressModalDialog;
class VCSitio;

// Builds the installation package of a solution:
//     installinfo.kii, resources/{logo,banner,licencia}.SUFFIX
//     solutions/FILE             its boxes and their attached files
//     solutions/NAME/FILE        boxes that they inherit from other solutions, with attached files
//     dat/FILE                   data files from the server's disk
class VCInstalacionCreator
{
public:
    // szServidor and szEnganche, the key of a session, are for reading the data files. If two solutions have the
    // name given in pInfo, the open one is used.
    VCInstalacionCreator(QString const &szServidor, QString const &szEnganche, VCInstalacionInfo const *pInfo, QString const &szPaquete);
    virtual ~VCInstalacionCreator();

    static char const *GetDirResources() { return "resources"; }
    static char const *GetDirSoluciones() { return "solutions"; }
    static char const *GetDirDatos() { return "dat"; }
    static char const *GetInternalPathInstalacionInfo() { return "installinfo.kii"; }

    // Creates the package from the boxes as last saved. Shows a progress dialog unless pParent is null. False: something
    // couldn't be added, and is missing (GetErrores()), or the user cancelled.
    bool GenerarInstalacion(QWidget *pParent);
    QString const &GetErrores() const { return m_szErrores; }
    void AddMensajeError(QString const &szMensaje);

    bool AgregarCaja(VCMapCaja const *pCaja);
    bool AgregarFicheroAdjuntosCaja(VCMapCaja const *pCaja);

private:
    bool PuedeEmpezar();
    bool Avanza(QString const &szDescripcion);           // false once the user has cancelled
    void AgregarRecursos();
    void AgregarSolucion();
    void AgregarHeredadas(QStringList aszVistas, QStringList aszPendientes);
    void AgregarProyecto(VCMapCaja const *pCaja, QString const &szNombre);
    void AgregarDatos(QString const &szTemporal);
    QString GetEntrada(VCMapCaja const *pCaja, QString const &szFichero) const;

    QString m_szServidor;
    QString m_szEnganche;
    VCInstalacionInfo const *m_pInfo;                    // not owned
    VCMultiFileRun m_archivo;
    VCSitio *m_pSitio;                                   // owned by the registry; may be null
    std::unique_ptr<VCProgressModalDialog> m_pProgreso;
    bool m_bCancelado = false;
    QString m_szErrores;
};
