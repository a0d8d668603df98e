# cmake --build --preset dev --target api: updates the script editor's list of completions from the script classes.
# The test "api" fails if the list isn't up to date.
add_executable(listaapi ${CMAKE_CURRENT_LIST_DIR}/api/listaapi.cpp)
target_link_libraries(listaapi PRIVATE ZeltClientRunGui)
set(lista_api ${CMAKE_SOURCE_DIR}/resources/libZeltGuiMap/js.api)
add_custom_target(api COMMAND listaapi -platform offscreen ${lista_api} VERBATIM)
add_test(NAME api COMMAND sh -c "'$<TARGET_FILE:listaapi>' -platform offscreen js.api && (diff '${lista_api}' js.api ||
    ! echo 'What scripts can call has changed. To renew the list: cmake --build \"${CMAKE_BINARY_DIR}\" --target api')")
if(ZELT_SANEADORES)                                      # the platform plugin has leaks
    set_tests_properties(api PROPERTIES ENVIRONMENT ASAN_OPTIONS=detect_leaks=0)
endif()
