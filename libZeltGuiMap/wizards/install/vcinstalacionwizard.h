#pragma once
#include "shell/wizards/vccomplexwizard.h"
#include <QPixmap>

class VCInstalacionFinPage;
class VCInstalacionInfo;
class VCInstalacionInicioPage;
class VCInstalacionInstanciasPage;
class VCInstalacionPermisosFinPage;
class VCInstalacionRunPage;

// Wizard that installs a package on a server. Its pages are: welcome, data folder, installation, end. Programs derive a
// class from it that installs; this class only shows steps.
class VCInstalacionWizard : public VCComplexWizard
{
    Q_OBJECT
public:
    VCInstalacionWizard(QString const &szServidor, QString const &szEnganche, QWidget *pParent);     // creates no pages
    // pInfo must exist longer than the wizard. Its pictures are files on this computer.
    VCInstalacionWizard(QString const &szServidor, QString const &szEnganche, VCInstalacionInfo const *pInfo, QWidget *pParent);

    void CreatePages();
    QString const &GetPathDosDir() const;                // path on the server

    // False: the wizard stays on the page with the steps. These must say what failed.
    virtual bool RunInstalacion();
    virtual bool NecesitaDirectorioDeDatos() const { return false; }
    virtual bool HayInstanciasCreadas() const { return false; }
    virtual void populateListBoxGruposUsuarios() {}

    QString m_szServidor;
    QString m_szEnganche;
    VCInstalacionInfo const *m_pInfo = nullptr;
    QPixmap m_pixCabecera;
    QPixmap m_pixLateral;
    VCInstalacionInicioPage *m_pPaginaInicio = nullptr;  // all five pages are children
    VCInstalacionInstanciasPage *m_pPaginaInstancias = nullptr;
    VCInstalacionRunPage *m_pPaginaRun = nullptr;
    VCInstalacionFinPage *m_pPaginaFin = nullptr;
    VCInstalacionPermisosFinPage *m_pPaginaPermisosFin = nullptr;
};
