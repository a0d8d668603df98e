/*
 * Declares the steps of the wizard for a new solution, from its name to the summary. They share a
 * base that keeps the wizard, through which a step finds its successor and the answers given in
 * other steps. The input widgets are public because the answers live in them and aren't copied to
 * members; labels and pictures are private. The overridden methods decide the route, tell whether
 * a step can be left, and refresh what depends on earlier answers.
 */
#pragma once
#include "shell/wizards/vcwizardpage.h"
#include <array>

class QCheckBox;
class QComboBox;
class QLabel;
class QLineEdit;
class QTreeWidget;
class QTreeWidgetItem;
class VCCajaIdiomasTab;
class VCListBoxCheckCajas;
class VCMapCaja;
class VCNuevaSolucionWizard;

// The pages of VCNuevaSolucionWizard, in their order. The wizard reads their widgets.

class VCNuevaSolucionWizardPage : public VCWizardPage
{
    Q_OBJECT
protected:
    explicit VCNuevaSolucionWizardPage(VCNuevaSolucionWizard *pWizard);

    // Not owned: the wizard creates the page and passes itself.
    VCNuevaSolucionWizard *m_pWizard;
};

class VCNuevaSolucionInicioPage : public VCNuevaSolucionWizardPage
{
    Q_OBJECT
public:
    explicit VCNuevaSolucionInicioPage(VCNuevaSolucionWizard *pWizard);
    VCWizardPage *nextPage() override;
    bool isComplete() override;

    QLineEdit *m_pNombre;
    QCheckBox *m_pLocal;
    QCheckBox *m_pShared;
    QComboBox *m_pServidor;

private slots:
    void ValidaNombre();
    void localCheck(int nEstado);
};

class VCNuevaSolucionPlantillasPage : public VCNuevaSolucionWizardPage
{
    Q_OBJECT
public:
    explicit VCNuevaSolucionPlantillasPage(VCNuevaSolucionWizard *pWizard);
    VCWizardPage *nextPage() override;

    static QString GetPlantillaDescripcion(int nPlantilla);
    // A number out of range gives the picture of the empty template.
    static void GetMimeSourceIcos(int nPlantilla, QString &szPath);

    QTreeWidget *m_pLista;                               // item types: the templates

private slots:
    void onChangePlantillaSelect(QTreeWidgetItem *pItem);

private:
    QLabel *m_pDibujo;
};

class VCNuevaSolucionCajasPage : public VCNuevaSolucionWizardPage
{
    Q_OBJECT
public:
    explicit VCNuevaSolucionCajasPage(VCNuevaSolucionWizard *pWizard);
    VCWizardPage *nextPage() override;
    bool isComplete() override;
    void onActivatedPage() override;

    // One per box of the template, in the order of its types. Those beyond the template's number
    // of boxes are hidden.
    std::array<QLineEdit *, 3> m_apNombres;

private:
    // Same index as m_apNombres; a label is shown and hidden together with its field.
    std::array<QLabel *, 3> m_apRotulos;
    QLabel *m_pDibujo;
};

class VCNuevaSolucionCajasSharedPage : public VCNuevaSolucionWizardPage
{
    Q_OBJECT
public:
    explicit VCNuevaSolucionCajasSharedPage(VCNuevaSolucionWizard *pWizard);     // asks the connected servers for boxes
    ~VCNuevaSolucionCajasSharedPage() override;
    VCWizardPage *nextPage() override;
    // Empties the list, so that the next activation fills it for the template chosen by then.
    void resetPage() override;
    void onActivatedPage() override;

    QList<VCMapCaja *> GetHeredables() const;            // those that the template's boxes can inherit

    VCListBoxCheckCajas *m_pLista;

private:
    QList<VCMapCaja *> m_aCandidatas;                    // owned
};

class VCNuevaSolucionIdiomasPage : public VCNuevaSolucionWizardPage
{
    Q_OBJECT
public:
    explicit VCNuevaSolucionIdiomasPage(VCNuevaSolucionWizard *pWizard);
    VCWizardPage *nextPage() override;

    VCCajaIdiomasTab *m_pIdiomas;
};

class VCNuevaSolucionFinPage : public VCNuevaSolucionWizardPage
{
    Q_OBJECT
public:
    explicit VCNuevaSolucionFinPage(VCNuevaSolucionWizard *pWizard);
    // Writes the summary again from the current answers, as the user may have gone back and
    // changed them.
    void resetPage() override;
    bool isLastPage() override { return true; }

private:
    QLabel *m_pSolucion;
    QLabel *m_pPlantilla;
    QLabel *m_pProyectos;
    QLabel *m_pDibujo;
};
