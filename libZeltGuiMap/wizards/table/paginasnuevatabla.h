/*
 * Declares the wizard's pages, which hold the input in public widgets instead of copying it into
 * variables. A common base supplies the layout and the check for required names, and a second base
 * adds what the kinds of key share. Each page names its successor in nextPage(), often after
 * asking the wizard about choices made on other pages.
 */
#pragma once
#include "shell/wizards/vcwizardpage.h"
#include "vcnuevatablawizard.h"

class QButtonGroup;
class QCheckBox;
class QComboBox;
class QListWidget;
class VCLabelTextIcon;
class VCListBoxCheck;

// The pages of VCNuevaTablaWizard. The wizard reads their widgets.
class VCNuevaTablaWizardPage : public VCWizardPage
{
protected:
    explicit VCNuevaTablaWizardPage(VCNuevaTablaWizard *pWizard);
    VCEditBrowserIdiomas *Obligatorio(VCEditBrowserIdiomas *pEdit);          // the page is incomplete while this is empty
    bool isComplete() override;

    VCNuevaTablaWizard *m_pWizard;
    QVBoxLayout *m_pLayout;

private:
    // Filled by Obligatorio() while the pages are constructed; isComplete() goes through it.
    QList<VCEditBrowserIdiomas *> m_obligatorios;
};

class VCNuevaTablaInicioPage : public VCNuevaTablaWizardPage
{
public:
    explicit VCNuevaTablaInicioPage(VCNuevaTablaWizard *pWizard);
    int GetTipo() const;
    QString GetNombreAsistente() const;
    VCWizardPage *nextPage() override;
    // Needs a type as well as both names.
    bool isComplete() override;
    void onPostActivatedPage() override;

    VCEditBrowserIdiomas *m_pPlural;
    VCEditBrowserIdiomas *m_pSingular;
    QListWidget *m_pTipos;
};

// Base of the pages for the four kinds of key. Widgets that a kind doesn't need are null.
class VCNuevaTablaClavePage : public VCNuevaTablaWizardPage
{
public:
    VCWizardPage *nextPage() override;
    bool isComplete() override;

    // Null for normal masters and trees. Its item data are full identifiers.
    QComboBox *m_pPadre = nullptr;
    VCEditBrowserIdiomas *m_pCampo;
    VCEditBrowserIdiomas *m_pIndice;
    // Null for trees and extensions, which the wizard reads as no automatic numbering.
    QCheckBox *m_pNumeracion = nullptr;
    QButtonGroup *m_pLongitudes = nullptr;               // a button's id is the length in bytes

protected:
    VCNuevaTablaClavePage(VCNuevaTablaWizard *pWizard, bool bConPadre);
    void AddLongitudesNumericas(int nMaxima, int nElegida);
    // nElegida must be a key of textos.
    void AddLongitudes(QMap<int, QString> const &textos, int nElegida);

private:
    void LlenaComboTablasPadre();

    // Layout inside the key group; derived constructors append their own controls to it.
    QVBoxLayout *m_pDatos;
};

struct VCNuevaTablaClaveMaestroPage : VCNuevaTablaClavePage
{
    explicit VCNuevaTablaClaveMaestroPage(VCNuevaTablaWizard *pWizard);
};

struct VCNuevaTablaClaveSubmaestroPage : VCNuevaTablaClavePage
{
    explicit VCNuevaTablaClaveSubmaestroPage(VCNuevaTablaWizard *pWizard);
};

struct VCNuevaTablaClaveArbolPage : VCNuevaTablaClavePage
{
    explicit VCNuevaTablaClaveArbolPage(VCNuevaTablaWizard *pWizard);
};

class VCNuevaTablaMaestroExtensionPage : public VCNuevaTablaClavePage
{
public:
    explicit VCNuevaTablaMaestroExtensionPage(VCNuevaTablaWizard *pWizard);
    VCWizardPage *nextPage() override;
    // Has to run for the initial parent too. It overwrites the name of the key field.
    void onTablaPadreChanged(int nIndex);

    QList<QCheckBox *> m_indices;                        // disabled if the parent has no field NAME
};

class VCNuevaTablaDescripcionPage : public VCNuevaTablaWizardPage
{
public:
    explicit VCNuevaTablaDescripcionPage(VCNuevaTablaWizard *pWizard);
    VCWizardPage *nextPage() override;

    VCEditBrowserIdiomas *m_pCampo;
    QList<QCheckBox *> m_indices;
    // Parallel to m_indices: the name at position n belongs to the check box at n.
    QList<VCEditBrowserIdiomas *> m_nombres;
};

class VCNuevaTablaCamposPage : public VCNuevaTablaWizardPage
{
public:
    explicit VCNuevaTablaCamposPage(VCNuevaTablaWizard *pWizard);
    VCWizardPage *nextPage() override;
    // Allows an index just while its field is ticked.
    void EnDisableControles();

    QCheckBox *m_pFecha, *m_pIndiceFecha, *m_pObservaciones, *m_pFoto, *m_pTelefono, *m_pIndiceTelefono;
};

class VCNuevaTablaEnlacesPage : public VCNuevaTablaWizardPage
{
public:
    explicit VCNuevaTablaEnlacesPage(VCNuevaTablaWizard *pWizard);
    VCWizardPage *nextPage() override;
    // Discards the ticks and returns false if there is nothing to offer, in which case the page is
    // skipped.
    bool LlenaListMaestros();
    QList<VCIdentificadorRef> GetMarcados() const;

private:
    VCListBoxCheck *m_pMaestros;
};

class VCNuevaTablaFinPage : public VCNuevaTablaWizardPage
{
public:
    explicit VCNuevaTablaFinPage(VCNuevaTablaWizard *pWizard);
    // Reads the other pages again, so the summary follows changes made after going back.
    void resetPage() override;
    bool isLastPage() override { return true; }

private:
    VCLabelTextIcon *m_pTabla;
    QLabel *m_pPlural, *m_pSingular, *m_pTipo;
};
