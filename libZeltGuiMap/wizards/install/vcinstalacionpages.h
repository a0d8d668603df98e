/*
 * Declares the pages through which an installation wizard leads the user, with two alternative
 * last pages. They share a base class that holds the wizard pointer and the helpers that lay out
 * headers and side pictures. Control goes both ways: pages know their wizard, and the wizard reads
 * the folder from one page and writes progress to another through their public members.
 */
#pragma once
#include "shell/wizards/vcwizardpage.h"

class QBoxLayout;
class QLabel;
class QListWidget;
class QProgressBar;
class QTextBrowser;
class VCEditBrowserDosDir;
class VCInstalacionWizard;
class VCListBoxCheck;

class VCInstalacionWizardPage : public VCWizardPage
{
    Q_OBJECT
public:
    explicit VCInstalacionWizardPage(VCInstalacionWizard *pWizard);

protected:
    QString GetNombre() const;                           // name of what is installed
    QWidget *CreateHeader(QString const &szTitulo, QString const &szSubtitulo);
    // Both create the upper part or the side of a page. They return the layout for the rest of it.
    QBoxLayout *CreaBajoCabecera(QString const &szTitulo, QString const &szSubtitulo);
    QBoxLayout *CreaJuntoAImagen(QTextBrowser *pTexto, QString const &szHtml);

    VCInstalacionWizard *m_pWizard;
};

class VCInstalacionInicioPage : public VCInstalacionWizardPage
{
    Q_OBJECT
public:
    explicit VCInstalacionInicioPage(VCInstalacionWizard *pWizard);
    VCWizardPage *nextPage() override;
    void onActivatedPage() override;
    QString GetTextoPage() const;

    QTextBrowser *m_pTexto;
};

class VCInstalacionInstanciasPage : public VCInstalacionWizardPage
{
    Q_OBJECT
public:
    explicit VCInstalacionInstanciasPage(VCInstalacionWizard *pWizard);
    VCWizardPage *nextPage() override;
    bool isComplete() override;
    void onActivatedPage() override;

    QLabel *m_pRotulo;
    // The wizard's GetPathDosDir() returns a reference that it gets from this widget, so the page
    // must exist when the path is read.
    VCEditBrowserDosDir *m_pBrowserDir;
};

class VCInstalacionRunPage : public VCInstalacionWizardPage
{
    Q_OBJECT
public:
    explicit VCInstalacionRunPage(VCInstalacionWizard *pWizard);
    VCWizardPage *nextPage() override;
    void onActivatedPage() override;
    void onPostActivatedPage() override;

    // The base wizard's RunInstalacion() calls this before it moves the bar to 0, 10, 20 and so on
    // up to 100.
    void addTarea(QString const &szTarea);
    void UpdateInterfaz();                               // repaints, but ignores the user's input

    // RunInstalacion() sets values from 0 to 100 here, so the range must include both.
    QProgressBar *m_pProgressBar;
    QListWidget *m_pListaTareas;

private:
    QLabel *m_pEstado;
};

class VCInstalacionFinPage : public VCInstalacionWizardPage
{
    Q_OBJECT
public:
    explicit VCInstalacionFinPage(VCInstalacionWizard *pWizard);
    bool isLastPage() override { return true; }
    void onActivatedPage() override;
    QString GetTextoPage() const;

    QTextBrowser *m_pTexto;
};

// Last page after an installation that created instances. The user chooses who may run them.
class VCInstalacionPermisosFinPage : public VCInstalacionWizardPage
{
    Q_OBJECT
public:
    explicit VCInstalacionPermisosFinPage(VCInstalacionWizard *pWizard);
    // Both end pages return true here, so whichever is reached ends the wizard.
    bool isLastPage() override { return true; }
    void onActivatedPage() override;
    QString GetTextoPage() const;

    QTextBrowser *m_pTexto;
    VCListBoxCheck *m_pListaGrupos;
};
