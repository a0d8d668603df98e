<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en" sourcelanguage="es">
<context>
    <name>VCDlgColor</name>
    <message>
        <source>Elección de color</source>
        <translation>Choose colour</translation>
    </message>
    <message>
        <source>Paleta del sistema (colores activos)</source>
        <translation>System palette (active colours)</translation>
    </message>
    <message>
        <source>Paleta del sistema (colores inactivos)</source>
        <translation>System palette (inactive colours)</translation>
    </message>
    <message>
        <source>Paleta del sistema (colores deshabilitados)</source>
        <translation>System palette (disabled colours)</translation>
    </message>
    <message>
        <source>Modo</source>
        <translation>Mode</translation>
    </message>
    <message>
        <source>RGB</source>
        <translation>RGB</translation>
    </message>
    <message>
        <source>Paletas</source>
        <translation>Palettes</translation>
    </message>
    <message>
        <source>Rojo:</source>
        <translation>Red:</translation>
    </message>
    <message>
        <source>Verde:</source>
        <translation>Green:</translation>
    </message>
    <message>
        <source>Azul:</source>
        <translation>Blue:</translation>
    </message>
    <message>
        <source>Sistema</source>
        <translation>System</translation>
    </message>
    <message>
        <source>Otros...</source>
        <translation>Others...</translation>
    </message>
    <message>
        <source>Típicos</source>
        <translation>Typical</translation>
    </message>
    <message>
        <source>Personalizados</source>
        <translation>Custom</translation>
    </message>
    <message>
        <source>Añadir color</source>
        <translation>Add colour</translation>
    </message>
    <message>
        <source>Eliminar color</source>
        <translation>Remove colour</translation>
    </message>
    <message>
        <source>Paleta:</source>
        <translation>Palette:</translation>
    </message>
    <message>
        <source>Colores:</source>
        <translation>Colours:</translation>
    </message>
</context>
<context>
    <name>VCDlgColorPopup</name>
    <message>
        <source>Personalizados:</source>
        <translation>Custom:</translation>
    </message>
    <message>
        <source>Típicos:</source>
        <translation>Typical:</translation>
    </message>
    <message>
        <source>Otros</source>
        <translation>Others</translation>
    </message>
</context>
<context>
    <name>VCDlgConfigSerialPort</name>
    <message>
        <source>Baudios:</source>
        <translation>Baud rate:</translation>
    </message>
    <message>
        <source>DataBits:</source>
        <translation>Data bits:</translation>
    </message>
    <message>
        <source>Paridad:</source>
        <translation>Parity:</translation>
    </message>
    <message>
        <source>StopBits:</source>
        <translation>Stop bits:</translation>
    </message>
    <message>
        <source>FlowControl:</source>
        <translation>Flow control:</translation>
    </message>
    <message>
        <source>Configuración de: %1</source>
        <translation>Settings of: %1</translation>
    </message>
    <message>
        <source>Puerto:</source>
        <translation>Port:</translation>
    </message>
    <message>
        <source>Timeout(segs):</source>
        <translation>Time-out (s):</translation>
    </message>
    <message>
        <source>Test...</source>
        <translation>Test...</translation>
    </message>
</context>
<context>
    <name>VCDlgTestSerialPort</name>
    <message>
        <source>Enviar</source>
        <translation>Send</translation>
    </message>
    <message>
        <source>Recibido</source>
        <translation>Received</translation>
    </message>
    <message>
        <source>Codecs:</source>
        <translation>Encoding:</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Dispositivo: %1</source>
        <translation>Device: %1</translation>
    </message>
    <message>
        <source>No se ha podido abrir el dispositivo serie: %1</source>
        <translation>The serial device could not be opened: %1</translation>
    </message>
    <message>
        <source>Puerto abierto: %1</source>
        <translation>Port open: %1</translation>
    </message>
</context>
<context>
    <name>VCEditBrowserRefFont</name>
    <message>
        <source>AaBbYyZz</source>
        <translation>AaBbYyZz</translation>
    </message>
    <message>
        <source>Sistema</source>
        <translation>System</translation>
    </message>
    <message>
        <source>Personalizada...</source>
        <translation>Custom...</translation>
    </message>
    <message>
        <source>Normal</source>
        <translation>Regular</translation>
    </message>
    <message>
        <source>Negrita</source>
        <translation>Bold</translation>
    </message>
    <message>
        <source>Cursiva</source>
        <translation>Italic</translation>
    </message>
    <message>
        <source>Negrita cursiva</source>
        <translation>Bold italic</translation>
    </message>
    <message>
        <source>Tachado</source>
        <translation>Strikeout</translation>
    </message>
    <message>
        <source>Subrayado</source>
        <translation>Underline</translation>
    </message>
    <message>
        <source>Tamaño normal</source>
        <translation>Normal size</translation>
    </message>
    <message>
        <source>Ctrl+0</source>
        <translation>Ctrl+0</translation>
    </message>
    <message>
        <source>Aumentar tamaño</source>
        <translation>Larger</translation>
    </message>
    <message>
        <source>Reducir tamaño</source>
        <translation>Smaller</translation>
    </message>
</context>
<context>
    <name>VCEditIdiomasModel</name>
    <message>
        <source>Idioma</source>
        <translation>Language</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>Text</translation>
    </message>
    <message>
        <source>%1, %2</source>
        <translation>%1, %2</translation>
    </message>
</context>
<context>
    <name>VCMapDelegate</name>
    <message>
        <source>Falso</source>
        <translation>False</translation>
    </message>
    <message>
        <source>Verdadero</source>
        <translation>True</translation>
    </message>
    <message>
        <source>Resolución por fórmulas</source>
        <translation>Resolution by formulas</translation>
    </message>
</context>
<context>
    <name>VCMapItemsPropiedadModel</name>
    <message>
        <source>.Ninguno</source>
        <translation>.None</translation>
    </message>
</context>
<context>
    <name>VCMapObjetoPropertyModel</name>
    <message>
        <source>(%1)</source>
        <translation>(%1)</translation>
    </message>
    <message>
        <source>, </source>
        <translation>, </translation>
    </message>
    <message>
        <source>%1(%2)</source>
        <translation>%1(%2)</translation>
    </message>
    <message>
        <source>Verdadero</source>
        <translation>True</translation>
    </message>
    <message>
        <source>Falso</source>
        <translation>False</translation>
    </message>
    <message>
        <source>Propiedades</source>
        <translation>Properties</translation>
    </message>
</context>
<context>
    <name>VCOrdenFisicoModel</name>
    <message>
        <source>(%1, %2)</source>
        <translation>(%1, %2)</translation>
    </message>
    <message>
        <source>Separador</source>
        <translation>Separator</translation>
    </message>
    <message>
        <source>Tipo</source>
        <translation>Type</translation>
    </message>
    <message>
        <source>Longitud</source>
        <translation>Length</translation>
    </message>
    <message>
        <source>Partes</source>
        <translation>Parts</translation>
    </message>
    <message>
        <source>Modo</source>
        <translation>Mode</translation>
    </message>
    <message>
        <source>Campo</source>
        <translation>Field</translation>
    </message>
    <message>
        <source>Contenido</source>
        <translation>Content</translation>
    </message>
    <message>
        <source>Posición</source>
        <translation>Position</translation>
    </message>
    <message>
        <source>Tamaño</source>
        <translation>Size</translation>
    </message>
    <message>
        <source>Indice</source>
        <translation>Index</translation>
    </message>
    <message>
        <source>Formulario</source>
        <translation>Form</translation>
    </message>
    <message>
        <source>Control</source>
        <translation>Control</translation>
    </message>
    <message>
        <source>Señal</source>
        <translation>Signal</translation>
    </message>
    <message>
        <source>Manejador de evento</source>
        <translation>Event handler</translation>
    </message>
    <message>
        <source>Acción</source>
        <translation>Action</translation>
    </message>
    <message>
        <source>Objeto</source>
        <translation>Object</translation>
    </message>
    <message>
        <source>Origen</source>
        <translation>Source</translation>
    </message>
    <message>
        <source>Proceso</source>
        <translation>Process</translation>
    </message>
</context>
<context>
    <name>VCOrdenFisicoTabView</name>
    <message>
        <source>Main</source>
        <translation>Main</translation>
    </message>
    <message>
        <source>Ir al padre</source>
        <translation>Go to the parent</translation>
    </message>
    <message>
        <source>Subir en la lista</source>
        <translation>Move up</translation>
    </message>
    <message>
        <source>Bajar en la lista</source>
        <translation>Move down</translation>
    </message>
    <message>
        <source>Añadir subobjeto</source>
        <translation>Add sub-object</translation>
    </message>
    <message>
        <source>Borrar subobjeto</source>
        <translation>Delete sub-object</translation>
    </message>
    <message>
        <source>Ver textos</source>
        <translation>Show texts</translation>
    </message>
    <message>
        <source>Nuevo sub-objeto:</source>
        <translation>New sub-object:</translation>
    </message>
    <message>
        <source>Crea un sub-objeto nuevo en el objeto en curso</source>
        <translation>Creates a new sub-object in the current object</translation>
    </message>
    <message>
        <source>Nuevo manejador de evento</source>
        <translation>New event handler</translation>
    </message>
    <message>
        <source>Lenguaje</source>
        <translation>Language</translation>
    </message>
    <message>
        <source>¿Esta seguro de eliminar los subobjetos seleccionados?</source>
        <translation>Delete the selected sub-objects?</translation>
    </message>
</context>
<context>
    <name>VCPropertyModel</name>
    <message>
        <source>Descripción</source>
        <translation>Description</translation>
    </message>
    <message>
        <source>Valor</source>
        <translation>Value</translation>
    </message>
</context>
</TS>
