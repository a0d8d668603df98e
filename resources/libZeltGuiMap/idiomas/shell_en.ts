<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>QObject</name>
    <message>
        <source>Conexión con servidor</source>
        <translation>Can&apos;t reach the server</translation>
    </message>
    <message>
        <source>Dirección krtl incorrecta</source>
        <translation>This is not a krtl address</translation>
    </message>
    <message>
        <source>Usuario/contraseña incorrectos</source>
        <translation>Wrong user or password</translation>
    </message>
    <message>
        <source>Ya está conectado al servidor %1</source>
        <translation>You are already connected to the server %1</translation>
    </message>
    <message>
        <source>Esta versión está anticuada. Actualiza a la nueva versión</source>
        <translation>This version is outdated. Update to the new one</translation>
    </message>
    <message>
        <source>Estás usando una versión diferente de la del servidor</source>
        <translation>Your version differs from the server&apos;s</translation>
    </message>
    <message>
        <source>Bloqueo de contraseña. Espere y reintente</source>
        <translation>The password is locked for a while. Wait and try again</translation>
    </message>
    <message>
        <source>Cambiar contraseña</source>
        <translation>Change password</translation>
    </message>
    <message>
        <source>&lt;qt&gt;Introducir la nueva contraseña&lt;/qt&gt;</source>
        <translation>&lt;qt&gt;Type the new password&lt;/qt&gt;</translation>
    </message>
    <message>
        <source>La contraseña ha sido modificada</source>
        <translation>The password has been changed</translation>
    </message>
    <message>
        <source>Cambio de contraseña cancelado</source>
        <translation>The password has not been changed</translation>
    </message>
    <message>
        <source>No se ha podido modificar la contraseña, verifique que cumple las políticas de seguridad establecidas</source>
        <translation>The password could not be changed: check that it meets the security policy</translation>
    </message>
    <message>
        <source>No se ha podido modificar la contraseña, verifique que introduce la contraseña actual correcta</source>
        <translation>The password could not be changed: check that the current one is right</translation>
    </message>
</context>
<context>
    <name>StockAction</name>
    <message>
        <source>Alta de ficha</source>
        <translation>New record</translation>
    </message>
    <message>
        <source>Modificación de ficha</source>
        <translation>Edit record</translation>
    </message>
    <message>
        <source>Baja de ficha</source>
        <translation>Delete record</translation>
    </message>
    <message>
        <source>Invertir</source>
        <translation>Reverse</translation>
    </message>
    <message>
        <source>Filtrar...</source>
        <translation>Filter...</translation>
    </message>
    <message>
        <source>Ordenar...</source>
        <translation>Sort...</translation>
    </message>
    <message>
        <source>Partir</source>
        <translation>Split</translation>
    </message>
    <message>
        <source>Multipartir...</source>
        <translation>Split into several...</translation>
    </message>
    <message>
        <source>Quitar de la lista el seleccionado</source>
        <translation>Take the selected one off the list</translation>
    </message>
    <message>
        <source>Campos duplicados...</source>
        <translation>Duplicate fields...</translation>
    </message>
    <message>
        <source>Modificar campo...</source>
        <translation>Change field...</translation>
    </message>
    <message>
        <source>Modificar campo condicionado...</source>
        <translation>Change field if...</translation>
    </message>
    <message>
        <source>Generar vista con los seleccionados</source>
        <translation>Open the selected records in a new view</translation>
    </message>
    <message>
        <source>Maestros...</source>
        <translation>Masters...</translation>
    </message>
    <message>
        <source>Plurales...</source>
        <translation>Details...</translation>
    </message>
    <message>
        <source>Plurales de todos...</source>
        <translation>Details of all...</translation>
    </message>
    <message>
        <source>TAB</source>
        <translation>Tabs</translation>
    </message>
    <message>
        <source>MDI</source>
        <translation>MDI</translation>
    </message>
    <message>
        <source>SDI</source>
        <translation>SDI</translation>
    </message>
    <message>
        <source>Cascada</source>
        <translation>Cascade</translation>
    </message>
    <message>
        <source>Mosaico</source>
        <translation>Tile</translation>
    </message>
    <message>
        <source>Siguiente</source>
        <translation>Next</translation>
    </message>
    <message>
        <source>Anterior</source>
        <translation>Previous</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
    <message>
        <source>Cerrar todas</source>
        <translation>Close all</translation>
    </message>
    <message>
        <source>Pantalla completa</source>
        <translation>Full screen</translation>
    </message>
    <message>
        <source>Generar vista con otro visor...</source>
        <translation>Open in another kind of view...</translation>
    </message>
</context>
<context>
    <name>VCApplicationMap</name>
    <message>
        <source>Error</source>
        <translation>Error</translation>
    </message>
</context>
<context>
    <name>VCCambiarPasswordDlg</name>
    <message>
        <source>Actual</source>
        <translation>Current</translation>
    </message>
    <message>
        <source>Nueva</source>
        <translation>New</translation>
    </message>
    <message>
        <source>Repetir</source>
        <translation>Repeat</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>La contraseña nueva es idéntica a la actual</source>
        <translation>The new password is the same as the current one</translation>
    </message>
    <message>
        <source>Error de confirmación de nueva contraseña.

En &quot;Repetir contraseña&quot; debe introducir lo mismo que en &quot;Nueva contraseña&quot;</source>
        <translation>The new password has not been confirmed.

Type the same in &quot;Repeat&quot; as in &quot;New&quot;</translation>
    </message>
    <message>
        <source>Usuario</source>
        <translation>User</translation>
    </message>
</context>
<context>
    <name>VCDlgServerConnect</name>
    <message>
        <source>Conexión a servidor</source>
        <translation>Connection to server</translation>
    </message>
    <message>
        <source>Servidor:</source>
        <translation>Server:</translation>
    </message>
    <message>
        <source>Usuario:</source>
        <translation>User:</translation>
    </message>
    <message>
        <source>Contraseña:</source>
        <translation>Password:</translation>
    </message>
    <message>
        <source>Conectar</source>
        <translation>Connect</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Conectando...</source>
        <translation>Connecting...</translation>
    </message>
    <message>
        <source>Conectado</source>
        <translation>Connected</translation>
    </message>
    <message>
        <source>Error: %1</source>
        <translation>Error: %1</translation>
    </message>
    <message>
        <source>. &lt;a href=&quot;%1&quot;&gt;Encontrados errores TLS/SSL&lt;/a&gt;</source>
        <translation>. &lt;a href=&quot;%1&quot;&gt;TLS/SSL errors found&lt;/a&gt;</translation>
    </message>
    <message>
        <source>. No responde en esa dirección</source>
        <translation>. No answer at that address</translation>
    </message>
    <message>
        <source>Encontrados errores TLS/SSL en la conexión con %1:&lt;ul&gt;</source>
        <translation>TLS/SSL errors were found in the connection to %1:&lt;ul&gt;</translation>
    </message>
    <message>
        <source>Huella SHA-256 del certificado: %1</source>
        <translation>SHA-256 fingerprint of the certificate: %1</translation>
    </message>
    <message>
        <source>&lt;/ul&gt;¿Desea añadir una excepción de seguridad para el servidor %1?</source>
        <translation>&lt;/ul&gt;Do you want to add a security exception for the server %1?</translation>
    </message>
    <message>
        <source>Errores TLS/SSL</source>
        <translation>TLS/SSL errors</translation>
    </message>
    <message>
        <source>. Encontrados errores TLS/SSL</source>
        <translation>. TLS/SSL errors found</translation>
    </message>
    <message>
        <source>La página de entrada %1 no es un fichero ni viene por https</source>
        <translation>The login page %1 is neither a file nor comes by https</translation>
    </message>
</context>
<context>
    <name>VCMailDlg</name>
    <message>
        <source>Mensajes y alertas</source>
        <translation>Messages and alerts</translation>
    </message>
    <message>
        <source>No hay ningún usuario &quot;%1&quot;</source>
        <translation>There is no user &quot;%1&quot;</translation>
    </message>
    <message>
        <source>Nuevo mensaje</source>
        <translation>New message</translation>
    </message>
    <message>
        <source>Responder</source>
        <translation>Reply</translation>
    </message>
    <message>
        <source>Salir de mensajes</source>
        <translation>Close messages</translation>
    </message>
    <message>
        <source>Recibidos</source>
        <translation>Received</translation>
    </message>
    <message>
        <source>Leídos</source>
        <translation>Read</translation>
    </message>
    <message>
        <source>Pendientes</source>
        <translation>Waiting</translation>
    </message>
    <message>
        <source>Enviados</source>
        <translation>Sent</translation>
    </message>
</context>
<context>
    <name>VCMailEditDlg</name>
    <message>
        <source>Aceptar</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Mensaje / Alerta</source>
        <translation>Message / Alert</translation>
    </message>
    <message>
        <source>Normal</source>
        <translation>Normal</translation>
    </message>
    <message>
        <source>Atención</source>
        <translation>Attention</translation>
    </message>
    <message>
        <source>Alerta</source>
        <translation>Alert</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Remitente:</source>
        <translation>From:</translation>
    </message>
    <message>
        <source>Destinatario:</source>
        <translation>To:</translation>
    </message>
    <message>
        <source>Asunto:</source>
        <translation>Subject:</translation>
    </message>
    <message>
        <source>Mensaje:</source>
        <translation>Message:</translation>
    </message>
</context>
<context>
    <name>VCMailModel</name>
    <message>
        <source>Remitente</source>
        <translation>From</translation>
    </message>
    <message>
        <source>Destinatario</source>
        <translation>To</translation>
    </message>
    <message>
        <source>Asunto</source>
        <translation>Subject</translation>
    </message>
    <message>
        <source>Mensaje</source>
        <translation>Message</translation>
    </message>
    <message>
        <source>Fecha/Hora</source>
        <translation>Date/Time</translation>
    </message>
</context>
<context>
    <name>VCMainWindowDezAzodaz</name>
    <message>
        <source>&amp;Ventana</source>
        <translation>&amp;Window</translation>
    </message>
    <message>
        <source>&amp;TAB</source>
        <translation>&amp;Tabs</translation>
    </message>
    <message>
        <source>&amp;MDI</source>
        <translation>&amp;MDI</translation>
    </message>
    <message>
        <source>&amp;SDI</source>
        <translation>&amp;SDI</translation>
    </message>
    <message>
        <source>&amp;Cascada</source>
        <translation>&amp;Cascade</translation>
    </message>
    <message>
        <source>&amp;Mosaico</source>
        <translation>T&amp;ile</translation>
    </message>
    <message>
        <source>&amp;Siguiente</source>
        <translation>&amp;Next</translation>
    </message>
    <message>
        <source>&amp;Anterior</source>
        <translation>&amp;Previous</translation>
    </message>
    <message>
        <source>&amp;Cerrar</source>
        <translation>Cl&amp;ose</translation>
    </message>
    <message>
        <source>&amp;Cerrar todas</source>
        <translation>Close &amp;all</translation>
    </message>
    <message>
        <source>&amp;%1 %2</source>
        <translation>&amp;%1 %2</translation>
    </message>
    <message>
        <source>%1 %2</source>
        <translation>%1 %2</translation>
    </message>
</context>
<context>
    <name>VCMainWindowMap</name>
    <message>
        <source>Abrir nueva ventana</source>
        <translation>Open a new window</translation>
    </message>
    <message>
        <source>%1, %2</source>
        <translation>%1, %2</translation>
    </message>
    <message>
        <source>Idiomas</source>
        <translation>Languages</translation>
    </message>
    <message>
        <source>Sistema (%1)%2</source>
        <translation>System (%1)%2</translation>
    </message>
    <message>
        <source> Unavailable</source>
        <translation> Unavailable</translation>
    </message>
    <message>
        <source>Debe reiniciar la aplicación para que el cambio surta efecto</source>
        <translation>Restart the application for the change to take effect</translation>
    </message>
    <message>
        <source>Mensajes y alertas</source>
        <translation>Messages and alerts</translation>
    </message>
    <message>
        <source>Púlseme para ver los mensajes recibidos</source>
        <translation>Press here to see the messages received</translation>
    </message>
    <message>
        <source>Alerta recibida</source>
        <translation>Alert received</translation>
    </message>
</context>
<context>
    <name>VCMenuListas</name>
    <message>
        <source>&amp;Alta de ficha</source>
        <translation>&amp;New record</translation>
    </message>
    <message>
        <source>Permite dar de alta una ficha de la tabla seleccionada</source>
        <translation>Adds a record to the table</translation>
    </message>
    <message>
        <source>Ins</source>
        <translation>Ins</translation>
    </message>
    <message>
        <source>&amp;Modificación de ficha</source>
        <translation>&amp;Edit record</translation>
    </message>
    <message>
        <source>Permite modificar una ficha de la tabla seleccionada</source>
        <translation>Changes a record of the table</translation>
    </message>
    <message>
        <source>&amp;Baja de ficha</source>
        <translation>&amp;Delete record</translation>
    </message>
    <message>
        <source>Permite dar de baja las fichas seleccionadas de la tabla seleccionada</source>
        <translation>Deletes the selected records from the table</translation>
    </message>
    <message>
        <source>&amp;Invertir</source>
        <translation>Re&amp;verse</translation>
    </message>
    <message>
        <source>Invertir</source>
        <translation>Reverse</translation>
    </message>
    <message>
        <source>Invierte registros de una lista</source>
        <translation>Reverses the records of a list</translation>
    </message>
    <message>
        <source>&amp;Filtrar</source>
        <translation>&amp;Filter</translation>
    </message>
    <message>
        <source>Filtrar</source>
        <translation>Filter</translation>
    </message>
    <message>
        <source>Filtra registros de una lista</source>
        <translation>Filters the records of a list</translation>
    </message>
    <message>
        <source>Ctrl+F3</source>
        <translation>Ctrl+F3</translation>
    </message>
    <message>
        <source>&amp;Ordenar</source>
        <translation>&amp;Sort</translation>
    </message>
    <message>
        <source>Ordenar</source>
        <translation>Sort</translation>
    </message>
    <message>
        <source>Ordena registros de una lista</source>
        <translation>Sorts the records of a list</translation>
    </message>
    <message>
        <source>&amp;Partir</source>
        <translation>Sp&amp;lit</translation>
    </message>
    <message>
        <source>Partir</source>
        <translation>Split</translation>
    </message>
    <message>
        <source>Parte la lista en dos sublistas</source>
        <translation>Splits the list into two lists</translation>
    </message>
    <message>
        <source>Ctrl+F5</source>
        <translation>Ctrl+F5</translation>
    </message>
    <message>
        <source>&amp;Multipartir</source>
        <translation>Split into &amp;multiple lists</translation>
    </message>
    <message>
        <source>Multipartir</source>
        <translation>Split into several</translation>
    </message>
    <message>
        <source>Multiparte la lista en varias sublistas</source>
        <translation>Splits the list into several lists</translation>
    </message>
    <message>
        <source>Q&amp;uitar de la lista el seleccionado</source>
        <translation>Take the selected one &amp;off the list</translation>
    </message>
    <message>
        <source>Quitar de la lista</source>
        <translation>Take off the list</translation>
    </message>
    <message>
        <source>Quita de la lista el elemento seleccionado</source>
        <translation>Takes the selected one off the list</translation>
    </message>
    <message>
        <source>&amp;Campos duplicados...</source>
        <translation>D&amp;uplicate fields...</translation>
    </message>
    <message>
        <source>Campos duplicados</source>
        <translation>Duplicate fields</translation>
    </message>
    <message>
        <source>Crea una lista con los que tengan un campo idéntico</source>
        <translation>Makes a list of those that share a field&apos;s value</translation>
    </message>
    <message>
        <source>&amp;Modificar campo...</source>
        <translation>C&amp;hange field...</translation>
    </message>
    <message>
        <source>Modificar campo</source>
        <translation>Change field</translation>
    </message>
    <message>
        <source>Modifica un campo en todas las fichas de la lista</source>
        <translation>Changes a field in all records of the list</translation>
    </message>
    <message>
        <source>M&amp;odificar campo si...</source>
        <translation>Change field &amp;if...</translation>
    </message>
    <message>
        <source>Modifica un campo en todas las fichas de la lista que cumplan una condición</source>
        <translation>Changes a field in all records of the list that meet a condition</translation>
    </message>
    <message>
        <source>&amp;Generar vista con los seleccionados</source>
        <translation>Open the selected records in a &amp;new view</translation>
    </message>
    <message>
        <source>Generar vista con los seleccionados</source>
        <translation>Open the selected records in a new view</translation>
    </message>
    <message>
        <source>Genera vista con los registros seleccionados</source>
        <translation>Opens the selected records in a new view</translation>
    </message>
    <message>
        <source>&amp;Maestros...</source>
        <translation>&amp;Masters...</translation>
    </message>
    <message>
        <source>Crea una nueva lista con las fichas de los maestros</source>
        <translation>Makes a list of the master records</translation>
    </message>
    <message>
        <source>&amp;Plurales</source>
        <translation>&amp;Details</translation>
    </message>
    <message>
        <source>Presenta plurales de la ficha</source>
        <translation>Shows the details of the record</translation>
    </message>
    <message>
        <source>F4</source>
        <translation>F4</translation>
    </message>
    <message>
        <source>Plurales de &amp;todos...</source>
        <translation>Details of &amp;all...</translation>
    </message>
    <message>
        <source>Presenta plurales de todas las fichas</source>
        <translation>Shows the details of all records</translation>
    </message>
    <message>
        <source>Enviar seleccionadas a la cesta</source>
        <translation>Send the selected ones to the basket</translation>
    </message>
    <message>
        <source>Envía las fichas seleccionadas a la cesta</source>
        <translation>Sends the selected records to the basket</translation>
    </message>
    <message>
        <source>Enviar todas a la cesta</source>
        <translation>Send all to the basket</translation>
    </message>
    <message>
        <source>Envía todas las fichas de la lista a la cesta</source>
        <translation>Sends all records of the list to the basket</translation>
    </message>
    <message>
        <source>Abrir cestas</source>
        <translation>Open baskets</translation>
    </message>
    <message>
        <source>Abre las cestas de la tabla en curso</source>
        <translation>Opens the baskets of this table</translation>
    </message>
    <message>
        <source>&amp;Generar vista con otro visor</source>
        <translation>Open in another &amp;kind of view</translation>
    </message>
    <message>
        <source>Generar vista de toda la lista con otro visor</source>
        <translation>Open the whole list in another kind of view</translation>
    </message>
    <message>
        <source>Exportar a &amp;Xml</source>
        <translation>Export to &amp;XML</translation>
    </message>
    <message>
        <source>Exportar xml</source>
        <translation>Export to XML</translation>
    </message>
    <message>
        <source>&amp;Imprimir</source>
        <translation>&amp;Print</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>Print</translation>
    </message>
    <message>
        <source>&amp;Exportar a pdf</source>
        <translation>Expor&amp;t to PDF</translation>
    </message>
    <message>
        <source>Exportar a pdf</source>
        <translation>Export to PDF</translation>
    </message>
    <message>
        <source>Exportar a fichero pdf</source>
        <translation>Export to a PDF file</translation>
    </message>
    <message>
        <source>&amp;Restaurar configuración</source>
        <translation>Restore la&amp;yout</translation>
    </message>
    <message>
        <source>Restaurar configuración</source>
        <translation>Restore layout</translation>
    </message>
    <message>
        <source>Restaurar configuración de la disposición de la rejilla</source>
        <translation>Restore the layout of the grid</translation>
    </message>
    <message>
        <source>&amp;Guardar configuración</source>
        <translation>S&amp;ave layout</translation>
    </message>
    <message>
        <source>Guardar configuración</source>
        <translation>Save layout</translation>
    </message>
    <message>
        <source>Guardar configuración de la disposición de la rejilla</source>
        <translation>Save the layout of the grid</translation>
    </message>
    <message>
        <source>&amp;Copiar</source>
        <translation>&amp;Copy</translation>
    </message>
    <message>
        <source>Copiar</source>
        <translation>Copy</translation>
    </message>
    <message>
        <source>Copiar selección al portapapeles</source>
        <translation>Copy the selection to the clipboard</translation>
    </message>
    <message>
        <source>&amp;Ficha</source>
        <translation>&amp;Record</translation>
    </message>
    <message>
        <source>&amp;Lista</source>
        <translation>&amp;List</translation>
    </message>
    <message>
        <source>&amp;Navegante</source>
        <translation>&amp;Navigate</translation>
    </message>
    <message>
        <source>&amp;Cestas</source>
        <translation>&amp;Baskets</translation>
    </message>
</context>
<context>
    <name>VCUserPasswordDlg</name>
    <message>
        <source>Usuario:</source>
        <translation>User:</translation>
    </message>
    <message>
        <source>Contraseña:</source>
        <translation>Password:</translation>
    </message>
    <message>
        <source>Conectar</source>
        <translation>Connect</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
</context>
</TS>
