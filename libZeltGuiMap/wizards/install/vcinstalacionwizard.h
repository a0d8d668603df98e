#pragma once
#include "shell/wizards/vccomplexwizard.h"
#include <QPixmap>

class VCInstalacionFinPage;
class VCInstalacionInfo;
class VCInstalacionInicioPage;
class VCInstalacionInstanciasPage;
class VCInstalacionPermisosFinPage;
class VCInstalacionRunPage;

// The pages of a package's installation on a server: welcome, data folder, the run, the end. A program derives from it
// and installs; by itself it only shows a run of steps.
class VCInstalacionWizard : public VCComplexWizard
{
    Q_OBJECT
public:
    VCInstalacionWizard(QString const &szServidor, QString const &szEnganche, QWidget *pParent);     // without pages
    // The info outlives the wizard; its pictures are files of this computer.
    VCInstalacionWizard(QString const &szServidor, QString const &szEnganche, VCInstalacionInfo const *pInfo, QWidget *pParent);

    void CreatePages();
    QString const &GetPathDosDir() const;                // on the server

    virtual bool RunInstalacion();                       // false: the wizard stays at its list of steps, which says why
    virtual bool NecesitaDirectorioDeDatos() const { return false; }
    virtual bool HayInstanciasCreadas() const { return false; }
    virtual void populateListBoxGruposUsuarios() {}

    QString m_szServidor;
    QString m_szEnganche;
    VCInstalacionInfo const *m_pInfo = nullptr;
    QPixmap m_pixCabecera;
    QPixmap m_pixLateral;
    VCInstalacionInicioPage *m_pPaginaInicio = nullptr;  // children, all five
    VCInstalacionInstanciasPage *m_pPaginaInstancias = nullptr;
    VCInstalacionRunPage *m_pPaginaRun = nullptr;
    VCInstalacionFinPage *m_pPaginaFin = nullptr;
    VCInstalacionPermisosFinPage *m_pPaginaPermisosFin = nullptr;
};
