<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>QDockWidget</name>
    <message>
        <source>Docks izquierda</source>
        <translation>Left docks</translation>
    </message>
    <message>
        <source>Docks derecha</source>
        <translation>Right docks</translation>
    </message>
    <message>
        <source>Docks arriba</source>
        <translation>Top docks</translation>
    </message>
    <message>
        <source>Docks abajo</source>
        <translation>Bottom docks</translation>
    </message>
</context>
<context>
    <name>VAbstractBrowser</name>
    <message>
        <source>%1(%2)</source>
        <translation>%1(%2)</translation>
    </message>
</context>
<context>
    <name>VCBarCode</name>
    <message>
        <source>Ean13</source>
        <translation>Ean13</translation>
    </message>
    <message>
        <source>Ean8</source>
        <translation>Ean8</translation>
    </message>
    <message>
        <source>UPC</source>
        <translation>UPC</translation>
    </message>
    <message>
        <source>Code39</source>
        <translation>Code39</translation>
    </message>
    <message>
        <source>Code39ext</source>
        <translation>Code39ext</translation>
    </message>
    <message>
        <source>Interleaved25</source>
        <translation>Interleaved25</translation>
    </message>
    <message>
        <source>Codabar</source>
        <translation>Codabar</translation>
    </message>
    <message>
        <source>Code128</source>
        <translation>Code128</translation>
    </message>
    <message>
        <source>Code11</source>
        <translation>Code11</translation>
    </message>
</context>
<context>
    <name>VCBaseWizard</name>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>&lt; &amp;Retroceder</source>
        <translation>&lt; &amp;Back</translation>
    </message>
    <message>
        <source>&amp;Siguiente &gt;</source>
        <translation>&amp;Next &gt;</translation>
    </message>
    <message>
        <source>&amp;Finalizar</source>
        <translation>&amp;Finish</translation>
    </message>
</context>
<context>
    <name>VCComboLetras</name>
    <message>
        <source>No se ha encontrado: %1</source>
        <translation>Not found: %1</translation>
    </message>
</context>
<context>
    <name>VCDialog</name>
    <message>
        <source>Aceptar</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
</context>
<context>
    <name>VCDockWidget</name>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Separar de la ventana</source>
        <translation>Detach from the window</translation>
    </message>
    <message>
        <source>Ocultar automáticamente</source>
        <translation>Hide automatically</translation>
    </message>
</context>
<context>
    <name>VCEditBrowserTexto</name>
    <message>
        <source>Editor de texto enriquecido</source>
        <translation>Rich text editor</translation>
    </message>
    <message>
        <source>Editor de texto</source>
        <translation>Text editor</translation>
    </message>
</context>
<context>
    <name>VCEditorPopup</name>
    <message>
        <source>Aceptar</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
</context>
<context>
    <name>VCListBoxString</name>
    <message>
        <source>Nuevo</source>
        <translation>New</translation>
    </message>
    <message>
        <source>Insertar</source>
        <translation>Insert</translation>
    </message>
    <message>
        <source>Editar</source>
        <translation>Edit</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>Delete</translation>
    </message>
    <message>
        <source>Subir</source>
        <translation>Up</translation>
    </message>
    <message>
        <source>Bajar</source>
        <translation>Down</translation>
    </message>
</context>
<context>
    <name>VCMainWindow</name>
    <message>
        <source>&amp;Ver</source>
        <translation>&amp;View</translation>
    </message>
    <message>
        <source>Pantalla completa</source>
        <translation>Full screen</translation>
    </message>
    <message>
        <source>Herramientas</source>
        <translation>Toolbars</translation>
    </message>
    <message>
        <source>Personalizar</source>
        <translation>Customize</translation>
    </message>
    <message>
        <source>Estilos</source>
        <translation>Styles</translation>
    </message>
    <message>
        <source>Sistema (%1)</source>
        <translation>System (%1)</translation>
    </message>
</context>
<context>
    <name>VCPaginadorToolbar</name>
    <message>
        <source>Registro:</source>
        <translation>Record:</translation>
    </message>
    <message>
        <source>de</source>
        <translation>of</translation>
    </message>
</context>
<context>
    <name>VCProgressWidget</name>
    <message>
        <source>Iniciando...</source>
        <translation>Starting...</translation>
    </message>
    <message>
        <source>Calculando...</source>
        <translation>Calculating...</translation>
    </message>
    <message>
        <source>Cargando...</source>
        <translation>Loading...</translation>
    </message>
    <message>
        <source>Cancelando...</source>
        <translation>Cancelling...</translation>
    </message>
    <message>
        <source>Finalizando...</source>
        <translation>Finishing...</translation>
    </message>
</context>
<context>
    <name>VCSimpleWizard</name>
    <message>
        <source>%1 - Paso %2 de %3</source>
        <translation>%1 - Step %2 of %3</translation>
    </message>
</context>
<context>
    <name>VCVERadizoDialog</name>
    <message>
        <source>Editor de informes</source>
        <translation>Report editor</translation>
    </message>
</context>
<context>
    <name>VClockWidget</name>
    <message>
        <source>Reloj</source>
        <translation>Clock</translation>
    </message>
</context>
<context>
    <name>VGaugeWidget</name>
    <message>
        <source>Manómetro</source>
        <translation>Pressure gauge</translation>
    </message>
</context>
<context>
    <name>VNumberSpinBox</name>
    <message>
        <source>Solo números enteros</source>
        <translation>Whole numbers only</translation>
    </message>
</context>
<context>
    <name>VTextEdit</name>
    <message>
        <source>&amp;Deshacer</source>
        <translation>&amp;Undo</translation>
    </message>
    <message>
        <source>&amp;Rehacer</source>
        <translation>&amp;Redo</translation>
    </message>
    <message>
        <source>Cor&amp;tar</source>
        <translation>Cu&amp;t</translation>
    </message>
    <message>
        <source>&amp;Copiar</source>
        <translation>&amp;Copy</translation>
    </message>
    <message>
        <source>&amp;Pegar</source>
        <translation>&amp;Paste</translation>
    </message>
    <message>
        <source>&amp;Negrita</source>
        <translation>&amp;Bold</translation>
    </message>
    <message>
        <source>&amp;Cursiva</source>
        <translation>&amp;Italic</translation>
    </message>
    <message>
        <source>&amp;Subrayado</source>
        <translation>&amp;Underline</translation>
    </message>
    <message>
        <source>&amp;Color...</source>
        <translation>&amp;Color...</translation>
    </message>
    <message>
        <source>Iz&amp;quierda</source>
        <translation>&amp;Left</translation>
    </message>
    <message>
        <source>C&amp;entro</source>
        <translation>C&amp;entre</translation>
    </message>
    <message>
        <source>&amp;Derecha</source>
        <translation>&amp;Right</translation>
    </message>
    <message>
        <source>&amp;Justificado</source>
        <translation>&amp;Justified</translation>
    </message>
    <message>
        <source>&amp;Numeración</source>
        <translation>&amp;Numbering</translation>
    </message>
    <message>
        <source>&amp;Viñetas</source>
        <translation>B&amp;ullets</translation>
    </message>
    <message>
        <source>Edición</source>
        <translation>Edit</translation>
    </message>
    <message>
        <source>Estilo</source>
        <translation>Style</translation>
    </message>
    <message>
        <source>Alineacion</source>
        <translation>Alignment</translation>
    </message>
    <message>
        <source>Numeración y viñetas</source>
        <translation>Numbering and bullets</translation>
    </message>
    <message>
        <source>Formato</source>
        <translation>Format</translation>
    </message>
</context>
<context>
    <name>VThermometerWidget</name>
    <message>
        <source>Termómetro</source>
        <translation>Thermometer</translation>
    </message>
</context>
</TS>
