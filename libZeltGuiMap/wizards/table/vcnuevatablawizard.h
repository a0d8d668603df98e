#pragma once
#include "model/values/vcidentificadorref.h"
#include "model/values/vcstringsmapidiomas.h"
#include "shell/wizards/vccomplexwizard.h"

class QGroupBox;
class QLabel;
class VCEditBrowserIdiomas;
class VCMapCaja;
class VCMapObjeto;
class VCNuevaTablaCamposPage;
class VCNuevaTablaClavePage;
class VCNuevaTablaDescripcionPage;
class VCNuevaTablaEnlacesPage;
class VCNuevaTablaFinPage;
class VCNuevaTablaInicioPage;
class VCNuevaTablaMaestroExtensionPage;

// Asks the user for the names, type, key, description, some usual fields and the masters
// of a new table. CreateTabla() creates it.
class VCNuevaTablaWizard : public VCComplexWizard
{
    Q_OBJECT
public:
    enum ETipoAsistente { eSinTipo = -1, eMaestro, eSubmaestro, eArbol, eHistorico, eExtension };

    VCNuevaTablaWizard(VCMapCaja *pCaja, QWidget *pParent);

    // Creates a new table at each call. Appends the complex indexes of an extension. The
    // caller must create the table's plural links.
    VCMapObjeto *CreateTabla(QList<VCMapObjeto *> &objetos);

    // The user's input. Empty, false or 0 if the chosen type doesn't have the property.
    int GetTipoAsistente() const;
    QString GetNombreAsistente() const;
    VCIdentificadorPrimario GetIdentificadorTabla() const;
    VCIdentificadorRef GetIdTablaPadre() const;
    bool GetModoGenerarClaves() const;
    VCStringsMapIdiomas GetNombresCampoCodigo() const;
    VCStringsMapIdiomas GetNombresIndiceCodigo() const;
    int GetLongitudClave() const;
    VCStringsMapIdiomas GetNombresCampoNombre() const;
    VCStringsMapIdiomas GetNombresIndiceAlfa() const { return GetNombresIndiceNombre(0); }
    VCStringsMapIdiomas GetNombresIndicePalabras() const { return GetNombresIndiceNombre(1); }
    VCStringsMapIdiomas GetNombresIndiceTrozos() const { return GetNombresIndiceNombre(2); }
    bool HayQueCrearIndiceComplejo(int n) const;

    // --- For the pages of the wizard ---
    bool LlenaListMaestros();                            // false: there are none
    QList<VCMapObjeto const *> GetTablasMaestras() const;
    VCNuevaTablaClavePage *GetPaginaClave() const { return m_clave.value(GetTipoAsistente()); }
    VCEditBrowserIdiomas *createEdit(QString const &szTexto) const;
    VCEditBrowserIdiomas *createEditCodigo() const { return createEdit(tr("Código")); }
    QGroupBox *createGroupBoxDatosClave() const;
    QLabel *createLabelNombreCampo() const;
    QLabel *createLabelNombreIndice() const;

    VCMapCaja *const m_pCaja;
    VCNuevaTablaInicioPage *m_pInicio;
    VCNuevaTablaDescripcionPage *m_pDescripcion;
    VCNuevaTablaCamposPage *m_pCampos;
    VCNuevaTablaEnlacesPage *m_pEnlaces;
    VCNuevaTablaFinPage *m_pFin;

private:
    bool TieneDescripcion() const { return GetTipoAsistente() >= eMaestro && GetTipoAsistente() <= eArbol; }
    VCStringsMapIdiomas GetNombresIndiceNombre(int n) const;

    QMap<int, VCNuevaTablaClavePage *> m_clave;          // key: ETipoAsistente
    VCNuevaTablaMaestroExtensionPage *m_pExtension;
};
