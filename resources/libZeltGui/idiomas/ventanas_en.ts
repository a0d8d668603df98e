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
        <source>Siguiente &gt;</source>
        <translation>Next &gt;</translation>
    </message>
    <message>
        <source>&amp;Finalizar</source>
        <translation>&amp;Finish</translation>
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
        <translation>Customise</translation>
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
</TS>
